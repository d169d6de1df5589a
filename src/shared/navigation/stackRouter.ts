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
import { isSameContent } from '@/platform/isSameContent';
import { OPENING_MS } from '@/platform/taps/openOnce';
import type { RouteParams } from './types';

type StackState = StackNavigationState<ParamListBase>;

interface StackRules {
  /** Whether the user sees the stack's root. */
  isInFront(): boolean;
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
 * open, where the library would open a second one. A second tap on what opens a screen opens nothing. Back on
 * the first screen is left unhandled: the library also asks the router whether there is a way back, so a router
 * can't close the root.
 */
export const stackRouter =
  ({ isInFront, initialParams, beforeAction }: StackRules) =>
  <Action extends NavigationAction>(
    library: Router<StackState, Action>,
  ): Partial<Router<StackState, Action>> => {
    const isSecondTap = createSecondTapRule();
    return {
      getInitialState(config) {
        const state = library.getInitialState(config);
        return {
          ...state,
          routes: state.routes.map((route) => ({ ...route, params: initialParams })),
        };
      },

      getStateForAction(state, action, config) {
        // The library hears the phone's back button by itself, also below another root.
        if (action.type === 'GO_BACK' && !action.source && !isInFront()) return null;
        const position = action.type === 'NAVIGATE' ? findOpen(state, action) : -1;
        const isOpening = action.type === 'PUSH' || (action.type === 'NAVIGATE' && position < 0);
        if (isOpening && isSecondTap(state, action)) return state;
        beforeAction?.(action, state);
        if (position >= 0) return returnTo(state, position, action);
        return action.type === 'NAVIGATE'
          ? openKeyed(library, state, action, config)
          : library.getStateForAction(state, aimReplacement(state, action), config);
      },
    };
  };

/**
 * Tells a second tap by what it asks for: the route that has just been opened, once more, and not from the
 * screen that has opened. Code without a screen must also ask for the same parameters.
 */
function createSecondTapRule() {
  let latest: NavigatePayload & { time: number } = { name: '', time: 0 };

  return ({ routes, index }: StackState, { payload, source }: NavigationAction): boolean => {
    const { name, params } = payload as NavigatePayload;
    const { [index]: focused } = routes;
    const time = Date.now();
    const isAgain =
      name === latest.name &&
      name === focused.name &&
      Math.abs(time - latest.time) < OPENING_MS &&
      (source ? source !== focused.key : isSameContent(params, latest.params));
    if (!isAgain) latest = { name, params, time };
    return isAgain;
  };
}

/** The position of the screen to which `navigate` returns, or -1. */
function findOpen({ routes }: StackState, { payload }: NavigationAction): number {
  const { name, key } = payload as NavigatePayload;
  return routes.findLastIndex((route) =>
    key === undefined ? route.name === name : route.key === key,
  );
}

/**
 * A screen replaces itself, also when another has opened above it in the meantime. The library would replace the
 * one on top.
 */
const aimReplacement = <Action extends NavigationAction>(
  { key, routes }: StackState,
  action: Action,
): Action =>
  action.type === 'REPLACE' && routes.some((route) => route.key === action.source)
    ? { ...action, target: key }
    : action;

function openKeyed<Action extends NavigationAction>(
  library: Router<StackState, Action>,
  state: StackState,
  action: Action,
  config: RouterConfigOptions,
) {
  const { key } = action.payload as NavigatePayload;
  const pushed = library.getStateForAction(state, { ...action, type: 'PUSH' }, config);
  return pushed && key !== undefined ? withFocusedKey(pushed as StackState, key) : pushed;
}

function returnTo(state: StackState, position: number, { payload }: NavigationAction): StackState {
  const { params } = payload as NavigatePayload;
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
