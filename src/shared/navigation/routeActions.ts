import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import type { RouteData } from './types';

/** Goes back from the active screen of the navigator that receives the action. */
export const popRoute = (): NavigationAction => CommonActions.goBack();

export const pushRoute = ({ routeName, params }: RouteData): NavigationAction =>
  StackActions.push(routeName, params);
