import { appEnvironment } from '@/platform/requests/appEnvironment';
import { serviceAddress } from '@/shared/services/serviceAddress';
import type { AppDispatch } from '@/shared/store/createAppStore';
import type { ReleaseSeatRequest } from './seatPickerRecords';

const getAddress = () =>
  serviceAddress(
    appEnvironment.isStaging()
      ? appEnvironment.getStagingURLWithDomain()
      : appEnvironment.getProductionURLWithDomain('experience'),
  );

/** Gives the held seats back to everybody else. */
export const actionReleaseSeat = (request: ReleaseSeatRequest) => async (dispatch: AppDispatch) => {
  const { result } = await dispatch({
    type: 'EVENT_RELEASE_SEAT',
    fetch: ({ customUrlService }) =>
      customUrlService.fetch('POST', `${getAddress()}/v2/experience/seatMap/releaseSeat`, request),
  });
  return result.data;
};
