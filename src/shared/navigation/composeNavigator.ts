import type { ComponentType } from 'react';
import { setLanguage } from '@/localisation/i18nFacade';
import { AuthorizationAction } from '@/platform/requests/AuthorizationAction';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { withPageStateProvider } from '@/shared/pageState/withPageStateProvider';
import type { RootInitialProps } from './types';
import { withBackHandler } from './withBackHandler';

/** What every root needs around its navigator, and what must be settled before its first screen shows. */
export function composeNavigator(
  Navigator: ComponentType<RootInitialProps>,
): ComponentType<RootInitialProps> {
  setLanguage(UserProviderModule.getLanguage());
  AuthorizationAction.reset();
  return withBackHandler(withPageStateProvider()(Navigator));
}
