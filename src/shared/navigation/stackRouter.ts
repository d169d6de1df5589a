import type {
  NavigationAction,
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
  Router,
  RouterConfigOptions,
  StackNavigationState,
} from '@react-navigation/native';
import type { RefObject } from 'react';
import type { RouteParams } from './types';

type StackState = StackNavigationState<ParamListBase>;

interface StackRules {
  /** For the first screen alone: a later one of the same route gets only what it is opened with. */
  initialParams?: RouteParams;
  beforeAction?(action: NavigationAction, state: StackState): void;
}

interface NavigatePayload {
  name: string;
  params?: RouteParams;
  /** Names one screen among several of its route. */
  key?: string;
}

/**
 * The rules of both stacks, laid over the library's own. `navigate` returns to a screen that is already
 * open, where the library would open a second one. Back on the first screen is left unhandled: the library
 * also asks the router whether there is a way back, so a router can't close the root.
 */
export const stackRouter =
  ({ initialParams, beforeAction }: StackRules) =>
  <Action extends NavigationAction>(
    library: Router<StackState, Action>,
  ): Partial<Router<StackState, Action>> => ({
    getInitialState(config) {
      const state = library.getInitialState(config);
      return {
        ...state,
        routes: state.routes.map((route) => ({ ...route, params: initialParams })),
      };
    },

    getStateForAction(state, action, config) {
      beforeAction?.(action, state);
      return action.type === 'NAVIGATE'
        ? navigate(library, state, action, config)
        : library.getStateForAction(state, action, config);
    },
  });

function navigate<Action extends NavigationAction>(
  library: Router<StackState, Action>,
  state: StackState,
  action: Action,
  config: RouterConfigOptions,
) {
  const { name, params, key } = action.payload as NavigatePayload;
  const position = state.routes.findLastIndex((route) =>
    key === undefined ? route.name === name : route.key === key,
  );
  if (position === -1) {
    const pushed = library.getStateForAction(state, { ...action, type: 'PUSH' }, config);
    return pushed && key !== undefined ? withFocusedKey(pushed as StackState, key) : pushed;
  }
  const open = state.routes[position];
  return {
    ...state,
    index: position,
    routes: [
      ...state.routes.slice(0, position),
      params ? { ...open, params: { ...open.params, ...params } } : open,
    ],
  };
}

const withFocusedKey = (state: StackState, key: string): StackState => ({
  ...state,
  routes: state.routes.map((route, index) => (index === state.index ? { ...route, key } : route)),
});

/** Leaving a root is the host's business, not the stack's. */
export const isBackFromFirstScreen = (
  { type }: NavigationAction,
  { index }: NavigationState,
): boolean => index === 0 && (type === 'GO_BACK' || type === 'POP');

/** For actions that no stack takes: back on the first screen leaves the root. */
export const leaveOnBack =
  (
    container: RefObject<NavigationContainerRef<ParamListBase> | null>,
    leave: (state: NavigationState) => void,
  ) =>
  (action: NavigationAction): void => {
    const state = container.current?.getRootState();
    if (state && isBackFromFirstScreen(action, state)) leave(state);
    else if (__DEV__) console.warn(`No screen takes the action ${action.type}`, action.payload);
  };
