import { createRunCount } from '../createRunCount';
import { hostModule } from '../hostModules';
import type { QVNAuthorization } from '../modules/QVNAuthorization';

const host = () => hostModule('QVNAuthorization');

/** What the steps below resolve with when the traveller may go on. */
export const AUTHORIZED = 'AUTHORIZED';

const shown = createRunCount();

/**
 * Takes a step that may close a window as soon as the host shows none of its screens above it. The host tells of a
 * login while they are still there, and an iPhone would keep the window: empty, and with it all touches.
 */
export const afterAuthorization = shown.runAfter;

async function show(step: () => Promise<string> | undefined): Promise<string> {
  const guard = {};
  shown.noteStart(guard);
  let result = '';
  try {
    result = (await step()) ?? '';
    return result;
  } finally {
    // Of several steps that were asked for at once, the host may show only the first, and never answer the others.
    if (result === AUTHORIZED || shown.isFirst(guard)) shown.endAll();
    else shown.noteEnd(guard);
  }
}

/**
 * The host's screens through which a traveller gets past a request that the backend refused. A host without them
 * answers nothing.
 */
export const AuthorizationAction: QVNAuthorization = {
  reauthorize: () => show(() => host()?.reauthorize()),
  relogin: () => show(() => host()?.relogin()),
  handleMFA: (userAuthSessionId, challengeCode, mfaMethod, action) =>
    show(() => host()?.handleMFA(userAuthSessionId, challengeCode, mfaMethod, action)),
  /** Forgets the steps of an earlier root, which nobody answers any more. */
  reset() {
    host()?.reset();
    // A root is being drawn, while nothing may change what others show.
    Promise.resolve().then(shown.endAll);
  },
};
