import type { BookingProductInformation } from '@/booking-form/bookingRecords';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

/** What the booking page knows of a product that is an insurance. */
export interface InsuranceProductInformation extends BookingProductInformation {
  totalPrice?: CurrencyValue;
  insuranceBookingProductInformation?: InsuranceBookingProductInformation;
}

export interface InsuranceBookingProductInformation {
  insuranceBookingPageSpec?: InsuranceBookingPageSpec;
  productType?: string;
  productName?: string;
  providerLogo?: string;
  planName?: string;
  planSubtitle?: string;
  planDescription?: string;
  /** A card each. */
  productInformationList?: InsuranceProductInfo[];
}

export interface InsuranceProductInfo {
  insurancePlanId?: number;
  productIcon?: string;
  productName?: string;
  providerLogo?: string;
  planName?: string;
  planSubtitle?: string;
  planDescription?: string;
  buttonTitle?: string;
}
