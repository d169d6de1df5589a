import type { BookingPageResponse } from './bookingRecords';

/** What the page's answer holds. A part that the product doesn't need may be missing. */
type Response = BookingPageResponse;

export const getBookingTrackingSpec = (response: Response) => response.trackingSpec;
export const getBookingGeneralResponse = (response: Response) => response.generalResponse;
export const getBookingPricingDisplays = (response: Response) =>
  response.generalResponse?.pricingDisplays;
export const getBookingSplitPage = (response: Response) => response.generalResponse?.splitPage;
export const getBookingProductDisplayType = (response: Response) =>
  response.generalResponse?.productDisplayType;
export const getBookingProductInformations = (response: Response) =>
  response.cardDisplay?.productInformations;

/** The first one of a type of product. */
export const getBookingProductInformation = (response: Response, productType?: string) =>
  getBookingProductInformations(response)?.find(
    ({ cardDisplayType }) => cardDisplayType === productType,
  );

export const getBookingProductAddOns = (response: Response) => response.productAddOnsDisplay;
export const getBookingMandatoryProductAddOns = (response: Response) =>
  response.productAddOnsDisplay?.mandatoryProductAddOnInformation;
export const getBookingGeneralProductAddOns = (response: Response) =>
  response.productAddOnsDisplay?.generalProductAddOnInformation;
export const getBookingOptionalProductAddOns = (response: Response) =>
  response.productAddOnsDisplay?.optionalProductAddOnInformation;
export const getBookingSimpleAddOns = (response: Response) => response.simpleAddOns;
export const getBookingContact = (response: Response) => response.contactDisplay;
export const getBookingContactNamePreference = (response: Response) =>
  response.contactDisplay?.namePreference;
export const getBookingContactForm = (response: Response) => response.contactDisplay?.form;
export const getBookingContactPreFillSpec = (response: Response) =>
  response.contactDisplay?.preFillSpec;
export const getBookingContactDisplaySpec = (response: Response) =>
  response.contactDisplay?.displaySpec;
export const getBookingTraveler = (response: Response) => response.travelerDetails;
export const getBookingTravelerForm = (response: Response) =>
  response.travelerDetails?.travelerFormSpec;
export const getBookingTravelerDisplay = (response: Response) =>
  response.travelerDetails?.travelerDisplaySpec;
export const getBookingTravelerPreFill = (response: Response) =>
  response.travelerDetails?.travelerPreFillSpec;
export const getBookingPickerAutoFill = (response: Response) => response.travelerPickerAutoFill;
export const getBookingStatus = (response: Response) => response.status;
export const getBookingPaymentBenefit = (response: Response) => response.paymentBenefit;
export const getBookingLoyaltyPoint = (response: Response) =>
  response.paymentBenefit?.loyaltyPointAPI;
export const getBookingInstallment = (response: Response) =>
  response.paymentBenefit?.installmentAPI;
