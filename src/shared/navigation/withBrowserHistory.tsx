import {
  NavigationContainer,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { type ComponentType, type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { useRootPlace } from '@/platform/OpenRoot';
import { isWeb } from '@/platform/operatingSystem';
import { leaveOnBack } from './stackRouter';

type TopLevelNavigator = NavigationContainerRef<ParamListBase>;

interface BrowserHistoryProps {
  /** Called with the top-level navigator once that exists. */
  navigatorRef(navigator: TopLevelNavigator): void;
  onBackFromFirstScreen(state: NavigationState): void;
}

/** Makes a stack the top-level navigator of its root, and lets a browser's own buttons move through it. */
export function withBrowserHistory<Props extends object>(
  Navigator: ComponentType<Props>,
): ComponentType<Props & BrowserHistoryProps> {
  return function BrowserHistoryNavigator(props: Props & BrowserHistoryProps) {
    const { navigatorRef, onBackFromFirstScreen } = props;
    const container = useRef<TopLevelNavigator>(null);
    useLayoutEffect(() => {
      if (container.current) navigatorRef(container.current);
    }, [navigatorRef]);
    useBrowserHistory(container);
    return (
      <NavigationContainer
        ref={container}
        documentTitle={{ enabled: false }}
        onUnhandledAction={leaveOnBack(container, onBackFromFirstScreen)}
      >
        <Navigator {...props} />
      </NavigationContainer>
    );
  };
}

/** Keeps one entry in the browser's history for each screen above the first. */
function useBrowserHistory(container: RefObject<TopLevelNavigator | null>): void {
  const { isInFront } = useRootPlace();

  useEffect(() => {
    const navigator = container.current;
    const browser = isWeb() ? window : undefined;
    if (!navigator || !browser?.history) return;
    const { history } = browser;
    const getIndex = () => navigator.getRootState()?.index ?? 0;
    /** The entries of the roots that this one was opened over. */
    const below = history.state?.entries ?? 0;
    let entries = 0;

    const stopListening = navigator.addListener('state', () => {
      const index = getIndex();
      while (entries < index) {
        entries += 1;
        history.pushState({ entries: below + entries }, '');
      }
      if (entries > index) history.go(index - entries);
      entries = index;
    });

    const followBrowser = ({ state }: PopStateEvent) => {
      const index = getIndex();
      const target = Math.max((state?.entries ?? 0) - below, 0);
      entries = Math.min(target, index);
      if (target < index) navigator.dispatch(StackActions.pop(index - target));
      // A screen that was closed can't be opened again, so the way forward leads back here.
      if (target > index && isInFront()) history.go(index - target);
    };
    browser.addEventListener('popstate', followBrowser);

    return () => {
      stopListening();
      browser.removeEventListener('popstate', followBrowser);
      if (entries > 0) history.go(-entries);
    };
  }, [container, isInFront]);
}
