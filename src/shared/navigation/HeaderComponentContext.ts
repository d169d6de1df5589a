import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext } from 'react';

/** The native stack's own navigation object and route of one screen. */
export interface ScreenPair {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/** Inside a header: the screen that the header belongs to. */
export const HeaderComponentContext = createContext<ScreenPair | undefined>(undefined);
