import {
  BOOKING_TYPE,
  SPEEDY_CHANNEL_TYPE,
  SPEEDY_PRODUCT_TYPE,
} from '@/insurance/shared/insuranceConstants';
import type { SpeedyPlanListRequest } from '@/insurance/shared/speedyAnswers';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { SpeedyRouteParams } from './useSpeedyRouteParams';

type BookedAs = Pick<SpeedyPlanListRequest, 'productType' | 'bookingType'>;

/** How insurance from a day on is asked for, and booked. */
export const WITHOUT_CONTEXT = {
  productType: SPEEDY_PRODUCT_TYPE.WITHOUT_CONTEXT_SPEEDY,
  bookingType: BOOKING_TYPE.ADDON_WITHOUT_CONTEXT,
} as const;

const channels: Record<string, BookedAs | undefined> = {
  [SPEEDY_CHANNEL_TYPE.WITHOUT_CONTEXT]: WITHOUT_CONTEXT,
  [SPEEDY_CHANNEL_TYPE.REPURCHASE]: {
    productType: SPEEDY_PRODUCT_TYPE.REPURCHASE_SPEEDY,
    bookingType: BOOKING_TYPE.ADDON_REPURCHASE,
  },
};

export function getPlanListRequest({
  channelType = '',
  productType,
  bookingId,
  bookingItemID,
  productName,
}: SpeedyRouteParams): SpeedyPlanListRequest {
  const bookedAs = channels[channelType] ?? {
    productType,
    bookingType: BOOKING_TYPE.ADDON_WITH_CONTEXT,
  };
  const item = Number(bookingItemID);
  return {
    ...bookedAs,
    agentBookingId: bookingId === undefined ? undefined : String(bookingId),
    insuranceSpecSpeedy: {
      currency: UserProviderModule.getCurrency(),
      productList: productName,
      insuranceBookingItem: Number.isNaN(item) ? null : item,
      coverageDate: null,
      generalSpecId: null,
      selectedPlan: [],
    },
  };
}
