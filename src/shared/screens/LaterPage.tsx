import { ErrorStateView } from '@/shared/pageState/ErrorStateView';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';

/** Stands where a page is still to come. */
export const LaterPage = () => (
  <ErrorStateView type={httpErrorCodes.HTTP_ERROR_SERVICE_UNAVAILABLE} />
);
