import { useRef } from 'react';
import { deviceInfo } from '@/platform/deviceInfo';
import { safeAwait } from '@/platform/safeAwait';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { userService } from '@/shared/services/clients/userService';
import { requestTo } from '@/shared/services/requestTo';
import { deviceLocation } from '@/vacation/shared/deviceLocation';
import type { GeoPoint } from '@/vacation/shared/GeoPoint';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import type { NearbyItem } from './nearbyRequests';
import type { NearbySelection } from './useNearbyPlaces';

type NearbyEventName =
  | 'VISIT'
  | 'CLICK ITEM PIN'
  | 'CLICK NEXT'
  | 'CLICK PRODUCT NAME'
  | 'CLICK ITEM'
  | 'CLICK RECENTER'
  | 'CLICK BACK';

interface WhoAmI {
  clientId?: string;
  sessionId?: string;
}

const fetchWhoAmI = requestTo(userService)<object, WhoAmI>('/v2/user/whoami');

const getLocationString = (point?: GeoPoint) => (point ? `${point.lat}, ${point.lon}` : '');

export const getDistanceText = ({ distance }: Pick<NearbyItem, 'distance'>) =>
  distance === undefined ? '' : `${distance} km`;

/** Reports what is done on the map. What can't be found out of the visitor stays empty. */
export function useNearbyTracker(deeplinkUrl = '') {
  // A phone that is asked at each event would ask its owner each time.
  const position = useRef<ReturnType<typeof deviceLocation.getLocation>>(undefined);

  return async (
    eventName: NearbyEventName,
    { place, category, index, totalItems }: NearbySelection,
    more: object = {},
  ): Promise<void> => {
    if (!place) return;
    const { visitId } = VacationTrackingHandler;
    position.current ??= deviceLocation.getLocation();
    const [point, [profileId], [answer]] = await Promise.all([
      position.current,
      safeAwait(UserProviderModule.getUserProfileIdAsync()),
      safeAwait(fetchWhoAmI({})),
    ]);
    VacationTrackingHandler.trackEvent({
      profileId: profileId ?? '',
      deeplinkUrl,
      country: UserProviderModule.getCountry(),
      applicationVersion: deviceInfo.getApplicationVersion(),
      deviceId: deviceInfo.getDeviceId(),
      cookieId: answer?.clientId ?? '',
      sessionId: answer?.sessionId ?? '',
      pageName: 'nearbyMap',
      itemId: place.id,
      itemName: place.name,
      locationDistance: getDistanceText(place),
      userLocation: point ? `${point.latitude}, ${point.longitude}` : '',
      itemLocation: getLocationString(place.geoLocation),
      productCategory: category?.name,
      productPosition: index + 1,
      itemNumber: `${index + 1}/${totalItems}`,
      ...more,
      eventName,
      visitId,
    });
  };
}
