import { ErrorStateView } from '@/shared/pageState/ErrorStateView';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';

/** Stands where no page could be had. */
export const UniversalPageErrorView = ({ handleRetry }: { handleRetry: () => void }) => (
  <ErrorStateView type={httpErrorCodes.HTTP_ERROR_INTERNAL_SERVER_ERROR} retry={handleRetry} />
);
