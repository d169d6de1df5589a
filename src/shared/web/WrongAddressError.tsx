import { FullScreenError } from '@/shared/pageState/FullScreenError';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';

const error = { response: { status: httpErrorCodes.HTTP_ERROR_PAGE_NOT_FOUND } };

/** In place of a page whose address is none; trying again would not help. */
export const WrongAddressError = () => <FullScreenError error={error} style={{ width: '100%' }} />;
