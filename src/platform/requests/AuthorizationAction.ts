import { hostModule } from '../hostModules';
import type { QVNAuthorization } from '../modules/QVNAuthorization';

const host = () => hostModule('QVNAuthorization');

/** What the steps below resolve with when the traveller may go on. */
export const AUTHORIZED = 'AUTHORIZED';

/**
 * The host's screens through which a traveller gets past a request that the backend refused. A host without them
 * answers nothing.
 */
export const AuthorizationAction: QVNAuthorization = {
  reauthorize: async () => host()?.reauthorize() ?? '',
  relogin: async () => host()?.relogin() ?? '',
  handleMFA: async (userAuthSessionId, challengeCode, mfaMethod, action) =>
    host()?.handleMFA(userAuthSessionId, challengeCode, mfaMethod, action) ?? '',
  /** Forgets the steps of an earlier root. */
  reset: () => host()?.reset(),
};
