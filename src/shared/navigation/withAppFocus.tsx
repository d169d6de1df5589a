import { type ComponentType, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { copyStatics } from '@/platform/copyStatics';
import { type NavigationFocusProps, type Wrapped, withNavigationFocus } from './navigationCompat';
import type { ScreenComponent, ScreenStatics } from './types';

export interface AppFocusProps extends NavigationFocusProps {
  isAppFocused: boolean;
}

/**
 * Gives a component also whether the app is in front. What happens to the app while another screen covers
 * the component passes it by.
 */
export default function withAppFocus<Props extends object>(
  Component: ComponentType<Props> & ScreenStatics,
): Wrapped<Props, AppFocusProps> & ScreenStatics {
  const Inner: ScreenComponent = Component;

  function AppFocusTracker(props: NavigationFocusProps) {
    const { isFocused } = props;
    const [isAppFocused, setIsAppFocused] = useState(AppState.currentState === 'active');
    useEffect(() => {
      if (!isFocused) return;
      const subscription = AppState.addEventListener('change', (appState) =>
        setIsAppFocused(appState === 'active'),
      );
      return () => subscription.remove();
    }, [isFocused]);
    return <Inner {...props} isAppFocused={isAppFocused} />;
  }
  return withNavigationFocus(copyStatics(AppFocusTracker, Component));
}
