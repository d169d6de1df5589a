import {
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
  type Route,
  StackActions,
} from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { toCardStackOptions } from './toCardStackOptions';
import type { CompatNavigation, RouteParams } from './types';

/** What the library knows of a screen on the card stack. */
export interface CardStackScreen {
  navigation: NavigationProp<ParamListBase>;
  route: Route<string>;
}

/** The focus events under the names that the screens listen to. */
const EVENTS: Record<string, string> = {
  willFocus: 'focus',
  didFocus: 'focus',
  willBlur: 'blur',
  didBlur: 'blur',
};

/** The navigation object of a screen on the card stack. Its lack of `isNative` is what tells it apart. */
export function getLegacyNavigation({ navigation, route }: CardStackScreen): CompatNavigation {
  const params = route.params as RouteParams | undefined;
  const { dispatch, goBack, isFocused, setParams } = navigation;

  const legacyNavigation: CompatNavigation = {
    state: { key: route.key, routeName: route.name, params },
    getParam: <Value>(name: string, fallback?: Value) => (params?.[name] ?? fallback) as Value,
    navigate(target, targetParams) {
      const { routeName, ...rest } =
        typeof target === 'string' ? { routeName: target, params: targetParams } : target;
      dispatch({ type: 'NAVIGATE', payload: { ...rest, name: routeName } });
    },
    push: (routeName, pushed) => dispatch(StackActions.push(routeName, pushed)),
    replace: (routeName, replacing) => dispatch(StackActions.replace(routeName, replacing)),
    pop: (count) => dispatch(StackActions.pop(count)),
    goBack,
    setParams,
    setOptions: (options) => navigation.setOptions(toCardStackOptions(options, legacyNavigation)),
    reset: (state) => dispatch({ type: 'RESET', payload: state }),
    dispatch,
    isFocused,
    addListener(event, listener) {
      const remove = navigation.addListener((EVENTS[event] ?? event) as 'focus', listener);
      return { remove };
    },
  };
  return legacyNavigation;
}

/** The navigation object of the enclosing screen on the card stack, or of the screen whose header this is. */
export function useLegacyNavigation(): CompatNavigation | undefined {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  return useMemo(
    () => navigation && route && getLegacyNavigation({ navigation, route }),
    [navigation, route],
  );
}
