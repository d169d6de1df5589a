import { QueryClientContext } from '@tanstack/react-query';
import { useContext, useLayoutEffect } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import { defaultHeaderOptions } from '@/shared/navigation/headers/defaultHeaderOptions';
import { legacyDefaultHeaderOptions } from '@/shared/navigation/headers/legacyDefaultHeaderOptions';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import type { ScreenComponent } from '@/shared/navigation/types';
import { ErrorBoundary, showBroken } from '@/shared/pageState/ErrorBoundary';

/** A screen that can't be drawn shows so by itself, and leaves the other screens of its root alone. */
export function boundScreen(Screen: ScreenComponent): ScreenComponent {
  const BoundScreen = (props: object) => (
    <ErrorBoundary renderError={() => <BrokenScreen />}>
      <Screen {...props} />
    </ErrorBoundary>
  );
  return copyStatics(BoundScreen, Screen);
}

const BrokenScreen = withNavigation(({ navigation }: NavigationProps) => {
  const { isNative, state } = navigation;
  const queryClient = useContext(QueryClientContext);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header is set once, in place of the screen's own.
  useLayoutEffect(() => {
    const defaults = (isNative ? defaultHeaderOptions : legacyDefaultHeaderOptions)({ navigation });
    navigation.setOptions({
      ...defaults,
      title: '',
      headerShown: true,
      headerTranslucent: false,
    });
  }, []);

  return showBroken(() => {
    // Drawn from the same answers it would fail again.
    queryClient?.removeQueries({ type: 'inactive' });
    // The new screen brings its own header.
    navigation.replace(state.routeName, state.params);
  });
});
