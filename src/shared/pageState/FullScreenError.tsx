import { useEffect } from 'react';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { analyticsTracker } from '@/platform/tracking/analyticsTracker';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';
import type { ServiceError } from '@/shared/services/ServiceError';
import { ErrorStateView, type ErrorStateViewProps } from './ErrorStateView';

const { HTTP_ERROR_FORBIDDEN, HTTP_ERROR_INTERNAL_SERVER_ERROR, HTTP_NO_INTERNET_CONNECTION } =
  httpErrorCodes;

/** The message to an answer of the backend; any other status reads as maintenance. */
const messages: Record<number, TextKey> = {
  [HTTP_ERROR_INTERNAL_SERVER_ERROR]: 'general_error_internal_server_error',
  [HTTP_ERROR_FORBIDDEN]: 'general_error_not_authorized',
};

interface FullScreenErrorProps extends ErrorStateViewProps {
  error?: ServiceError;
}

/** Covers a screen whose request has failed, and says why. The caller's own texts win. */
export function FullScreenError({ error, ...own }: FullScreenErrorProps) {
  // Each drawing is reported, not each failure.
  useEffect(() => {
    if (error?.response?.status !== HTTP_ERROR_FORBIDDEN) return;
    const message = getText(messages[HTTP_ERROR_FORBIDDEN]);
    analyticsTracker.trackError(
      `errorCode: ${HTTP_ERROR_INTERNAL_SERVER_ERROR} || errorMessage: ${message}`,
    );
  });

  return <ErrorStateView {...describe(error)} {...own} />;
}

function describe(error?: ServiceError): ErrorStateViewProps {
  if (!error?.response) {
    return {
      type: HTTP_NO_INTERNET_CONNECTION,
      title: getText('general_error_no_internet_title'),
      message: getText('general_error_no_internet_message'),
    };
  }
  const message = messages[error.response.status];
  return { type: HTTP_ERROR_INTERNAL_SERVER_ERROR, message: message && getText(message) };
}
