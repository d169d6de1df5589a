import { useNavigationCompat } from '@/shared/navigation/navigationCompat';

/** The booking that insurance is added to, as a link or another screen names it. */
export interface SpeedyRouteParams {
  /** One of `SPEEDY_CHANNEL_TYPE`. */
  channelType?: string;
  productType?: string;
  bookingId?: string | number;
  /** Of one item in the booking. */
  bookingItemID?: string;
  productName?: string;
}

/** What the parameters of the current route say, which are in lower case as in a link's query. */
export function useSpeedyRouteParams(): SpeedyRouteParams {
  const { getParam } = useNavigationCompat();
  return {
    channelType: getParam('channelType'),
    productType: getParam('producttype'),
    bookingId: getParam('bookingid'),
    bookingItemID: getParam('bookingitemid'),
    productName: getParam('productname'),
  };
}
