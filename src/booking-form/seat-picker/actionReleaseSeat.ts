import { appEnvironment } from '@/platform/requests/appEnvironment';
import { serviceAddress } from '@/shared/services/serviceAddress';
import { storeRequest } from '@/shared/services/storeRequest';
import type { ReleaseSeatRequest } from './seatPickerRecords';

const getAddress = () =>
  serviceAddress(
    appEnvironment.isStaging()
      ? appEnvironment.getStagingURLWithDomain()
      : appEnvironment.getProductionURLWithDomain('experience'),
  );

/** Gives the held seats back to everybody else. */
export const actionReleaseSeat = (request: ReleaseSeatRequest) =>
  storeRequest<ReleaseSeatRequest, unknown>(
    'EVENT_RELEASE_SEAT',
    `${getAddress()}/v2/experience/seatMap/releaseSeat`,
    'customUrlService',
  )(request);
