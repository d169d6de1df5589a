import { PRODUCT_TYPE } from '@/booking-form/bookingFormConstants';
import type { CreateBookingRequest } from '@/booking-form/bookingRecords';
import type { SpeedyPlan, SpeedyPlanListResponse } from '@/insurance/shared/speedyAnswers';
import { getTotal } from '@/insurance/speedy/speedyPrices';
import { UserProviderModule } from '@/platform/UserProviderModule';

/** What the backend prepared for the booking, with the plans that were chosen. */
export function getSpecSpeedy(answer: SpeedyPlanListResponse, selection: SpeedyPlan[]) {
  const { insuranceSpecSpeedy } = answer.InsuranceBookingPageSpec ?? {};
  return { ...insuranceSpecSpeedy, selectedPlan: selection.map(({ spec }) => spec) };
}

/** Books the plans for the contact of the booking that they are added to. */
export function createBookingRequest(
  answer: SpeedyPlanListResponse,
  selection: SpeedyPlan[],
): CreateBookingRequest {
  const { title, fullName, phoneNumber, countryCode, emailAddress } = answer.bookingContact ?? {};
  return {
    addOnProductSpecs: [],
    bookingContact: {
      formData: {
        travelerForm: {
          title,
          'name.full': fullName,
          phoneNumber: { phoneNumber, countryCode },
          emailAddress,
        },
      },
    },
    createBookingTravelerSpecs: { adultFormData: [], childFormData: [], infantFormData: [] },
    createBookingProductSpecificAddOns: [],
    createBookingSimpleAddOns: [],
    createBookingCrossSellAddOns: [],
    currency: UserProviderModule.getCurrency(),
    selectedPrice: { selectedPrice: getTotal(selection) },
    selectedProductSpec: {
      productType: PRODUCT_TYPE.INSURANCE,
      insuranceBookingPageSpec: {
        ...answer.InsuranceBookingPageSpec,
        insuranceSpecSpeedy: getSpecSpeedy(answer, selection),
      },
    },
    trackingSpec: { searchId: answer.searchId, contexts: {} },
  };
}
