import { UserProviderModule } from '@/platform/UserProviderModule';

/** Whoever the host can't tell of has to log in first. */
export const isLoggedIn = () => UserProviderModule.getLoginStateAsync().catch(() => false);
