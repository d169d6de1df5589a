import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { getRootInFront } from '@/platform/OpenRoot';
import type { RouteData, RouteParams } from './types';

export type TopLevelNavigator = Pick<
  NavigationContainerRef<ParamListBase>,
  'addListener' | 'dispatch' | 'getRootState' | 'isReady'
>;

interface Registration {
  navigator: TopLevelNavigator;
  isNative: boolean;
}

/** By root tag. */
const registrations = new Map<number | undefined, Registration>();

/** The navigator of the root that the user sees, which may have none or still build it. */
const current = (): Registration | undefined => registrations.get(getRootInFront());

/** A navigator answers only after its first screen's mount effects, which may already navigate. */
function whenReady(navigator: TopLevelNavigator, run: () => void): void {
  if (navigator.isReady()) {
    run();
    return;
  }
  const stopListening = navigator.addListener('ready', () => {
    stopListening();
    run();
  });
}

function dispatch(action: NavigationAction): void {
  const navigator = current()?.navigator;
  if (navigator) whenReady(navigator, () => navigator.dispatch(action));
}

/**
 * Navigates from code that has no navigation object of its own. Every operation acts on the navigator of
 * the root in front; while that has none, it does nothing.
 */
export const navigationService = {
  setTopLevelNavigator(rootTag: number, navigator: TopLevelNavigator, isNative = false): void {
    registrations.set(rootTag, { navigator, isNative });
  },

  removeNavigatorByRootTag(rootTag: number): void {
    registrations.delete(rootTag);
  },

  push({ routeName, params }: RouteData): void {
    dispatch(StackActions.push(routeName, params));
  },

  pop(count = 1): void {
    dispatch(StackActions.pop(count));
  },

  navigate(routeName: string, params?: RouteParams): void {
    dispatch(CommonActions.navigate(routeName, params));
  },

  replace(routeName: string, params?: RouteParams): void {
    dispatch(StackActions.replace(routeName, params));
  },

  /** Resolves with nothing while no root is open. */
  getStateAsync(): Promise<NavigationState | undefined> {
    const navigator = current()?.navigator;
    return new Promise((resolve) => {
      if (navigator) whenReady(navigator, () => resolve(navigator.getRootState()));
      else resolve(undefined);
    });
  },

  get isNative(): boolean {
    return current()?.isNative ?? false;
  },
};

export default navigationService;
