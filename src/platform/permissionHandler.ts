import { appSettings } from './appSettings';
import { permissionConstants } from './permissionConstants';

interface PermissionHandlers {
  /** Called first, whatever the answer. */
  onGetResult?: () => void;
  granted?: () => void;
  denied?: () => void;
  neverAskAgain?: () => void;
  error?: () => void;
}

const handlerOfAnswer: Record<string, 'granted' | 'denied' | 'neverAskAgain'> = {
  [permissionConstants.RESULT_STATUS_GRANTED]: 'granted',
  [permissionConstants.RESULT_STATUS_DENIED]: 'denied',
  [permissionConstants.RESULT_STATUS_NEVER_ASK_AGAIN]: 'neverAskAgain',
};

async function requestPermission(kind: string, handlers: PermissionHandlers = {}): Promise<void> {
  let answer: string | undefined;
  try {
    answer = await permissionConstants.requestPermission(kind);
  } catch {
    handlers.error?.();
    return;
  }
  if (answer === undefined) return;
  handlers.onGetResult?.();
  const handler = handlerOfAnswer[answer];
  if (handler) handlers[handler]?.();
}

export const permissionHandler = {
  requestPermission: (kind: string, handlers?: PermissionHandlers): void => {
    requestPermission(kind, handlers);
  },
  handleOpenAppSettings: (): void => {
    appSettings.open();
  },
};
