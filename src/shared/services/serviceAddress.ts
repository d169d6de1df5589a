import { UserProviderModule } from '@/platform/UserProviderModule';

/** The address of a backend host for the user's locale, which may change between two requests. */
export const serviceAddress = (host: string): string =>
  `https://${host}/${UserProviderModule.getLocaleAsUrlPath()}`;
