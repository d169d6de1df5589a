import { type ComponentType, useEffect, useState } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import { useRootPlace } from '@/platform/OpenRoot';
import { UserProviderModule } from '@/platform/UserProviderModule';
import {
  type NavigationProps,
  type Wrapped,
  withNavigation,
} from '@/shared/navigation/navigationCompat';
import type { ScreenComponent, ScreenStatics } from '@/shared/navigation/types';
import { watchLoginState } from './watchLoginState';

export interface LoginStateProps extends NavigationProps {
  isLoggedIn: boolean;
}

interface LoginStateOptions {
  /** Whether a login elsewhere makes the screen anew, so that it loads its data as the user's. */
  shouldRemount?: boolean;
}

/** Tells a component whether a user is logged in. */
export const withLoginState =
  ({ shouldRemount = false }: LoginStateOptions = { shouldRemount: true }) =>
  <Props extends object>(
    Component: ComponentType<Props> & ScreenStatics,
  ): Wrapped<Props, LoginStateProps> & ScreenStatics => {
    const Inner: ScreenComponent = Component;

    function LoginStateKeeper({ navigation, ...props }: NavigationProps) {
      const [{ isLoggedIn, instance }, setState] = useState(() => ({
        isLoggedIn: UserProviderModule.getLoginState(),
        instance: 0,
      }));

      const place = useRootPlace();

      // biome-ignore lint/correctness/useExhaustiveDependencies: one watch lasts as long as the screen.
      useEffect(
        () =>
          watchLoginState({
            navigation,
            place,
            isLoggedIn,
            onLogout: () => setState((state) => ({ ...state, isLoggedIn: false })),
            onLogin: () =>
              setState(({ instance }) => ({
                isLoggedIn: true,
                instance: shouldRemount ? instance + 1 : instance,
              })),
          }),
        [],
      );
      return <Inner key={instance} isLoggedIn={isLoggedIn} navigation={navigation} {...props} />;
    }
    return copyStatics(withNavigation(LoginStateKeeper), Component);
  };
