import { httpErrorCodes } from './httpErrorCodes';

export const HTTP_STATUS_CODE = {
  NOT_MODIFIED: httpErrorCodes.HTTP_ERROR_NOT_MODIFIED,
  FORBIDDEN: httpErrorCodes.HTTP_ERROR_FORBIDDEN,
  PAGE_NOT_FOUND: httpErrorCodes.HTTP_ERROR_PAGE_NOT_FOUND,
  INTERNAL_SERVER_ERROR: httpErrorCodes.HTTP_ERROR_INTERNAL_SERVER_ERROR,
  SERVICE_UNAVAILABLE: httpErrorCodes.HTTP_ERROR_SERVICE_UNAVAILABLE,
  NO_INTERNET_CONNECTION: httpErrorCodes.HTTP_NO_INTERNET_CONNECTION,
} as const;

export const ACTION_REAUTHORIZE = 'REAUTHORIZE';
export const ACTION_LOGIN = 'LOGIN';
export const ACTION_MFA_REQUIRED = 'MFA_REQUIRED';
export const NOT_AUTHORIZED = 'NOT_AUTHORIZED';
/** The multi-factor method that sends a one-time password. */
export const MFA_OTP = 'OTP';

/** What the backend asks for when it answers 403. */
export interface AuthorizationErrorBody {
  action?: string;
  errorType?: string;
  mfaMethod?: string;
  userAuthSessionId?: string;
  challengeCode?: string;
}

type MFARequiredBody = AuthorizationErrorBody & { action: string; mfaMethod: string };

export const isNotAuthorized = (body: AuthorizationErrorBody): boolean =>
  body.action === ACTION_REAUTHORIZE;

export const isLoggedOut = (body: AuthorizationErrorBody): boolean => body.action === ACTION_LOGIN;

export const isMFARequired = (body: AuthorizationErrorBody): body is MFARequiredBody =>
  body.errorType === NOT_AUTHORIZED &&
  body.action === ACTION_MFA_REQUIRED &&
  Boolean(body.mfaMethod);
