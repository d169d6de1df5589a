import { useFocusEffect } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { useStatusBarProvider } from '@/cx/shared/StatusBarProvider';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { useLatest } from '@/platform/useLatest';
import type { CompatNavigation } from '@/shared/navigation/types';

interface LandingStatusBarOptions {
  navigation: CompatNavigation;
  /** Whether the light part of the tray lies under the status bar. */
  isTrayLight: boolean;
}

/** Keeps the status bar readable above whatever covers the page: the call tray or a call. */
export function useLandingStatusBar({ navigation, isTrayLight }: LandingStatusBarOptions) {
  const { ongoingCall, isIndicatorTriggered, isVoteSelected } =
    useContext(MinimizedCallContext).state;
  const { KZComponents } = useKZTheme();
  const { primary } = KZPrimitives.KZBrand;

  const colorBelowCall = isTrayLight ? KZComponents.KZStyleSurfaceBgcolor : primary;
  const statusBarColor = ongoingCall ? KZComponents.KZStyleSurfaceBgcolorInvert : colorBelowCall;

  const { setBackgroundColor } = useStatusBarProvider(statusBarColor);
  // After each drawing, since the page that was in front before has left its own colour.
  useFocusEffect(() => setBackgroundColor(statusBarColor));

  const latestNavigation = useLatest(navigation);
  const isDark = isTrayLight || (isIndicatorTriggered && ongoingCall) || isVoteSelected;
  useEffect(() => {
    const { getParam, setParams } = latestNavigation.current;
    const statusBarStyle = isDark ? 'dark' : 'light';
    // The header is light by itself.
    if (getParam('statusBarStyle', 'light') !== statusBarStyle) setParams({ statusBarStyle });
  }, [isDark, latestNavigation]);

  return {
    statusBarColor,
    statusBarStyle: isTrayLight ? ('dark-content' as const) : ('light-content' as const),
  };
}
