/*
 * Connects an insurance to the hooks of the general booking form. The form's calls arrive here as
 * the page loads, fails, is left or gets a booking, and are turned into tracking, a product spec,
 * an add-on or the step to payment. One tracking object lives as long as the provider:
 * onBookingPageLoaded stores the product in it, and onProceedToPostBookingPage later reports the
 * booking of that same product. Loading therefore has to come before booking, or the booked event
 * has no product to describe.
 */
import {
  BaseBookingProvider,
  BookingResponseSelector,
  CreateBookingProductSpec,
  CreateBookingProductSpecificAddOnSpec,
  PRODUCT_ADD_ON_TYPE,
  PRODUCT_TYPE,
} from '@/booking-form/StandardizedBookingForm';
import { LabelValueList } from '@/insurance/shared/LabelValueList';
import { getText } from '@/localisation/i18nFacade';
import { nativeNavigation } from '@/platform/nativeNavigation';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import { InsuranceBookingTracking } from './InsuranceBookingTracking';
import type { InsuranceProductInformation } from './insuranceProductInformation';

/**
 * Takes the argument types from the base class, so the overrides below follow its signatures
 * without repeating them.
 */
type Given<Operation extends keyof BaseBookingProvider> = Parameters<
  BaseBookingProvider[Operation]
>;

/** What insurance's own form adds to the details of a traveler. */
interface InsuranceTravelerForm {
  addressNestedSelectField?: { province?: string; city?: string };
}

const { INSURANCE_HEALTH_USER_AUTH } = PRODUCT_ADD_ON_TYPE;

/** Books an insurance with the booking form. `bookPlan` opens the form with a new one. */
export class InsuranceBookingProvider extends BaseBookingProvider {
  readonly tracking = new InsuranceBookingTracking();

  getBreadcrumbSpec() {
    return {
      list: [
        getText('ins_booking_breadcrumb_booking_title'),
        getText('ins_booking_breadcrumb_payment_title'),
      ],
      activeIndex: 0,
    };
  }

  /**
   * Gives null without an address. Otherwise a part without a value loses its row: with just the
   * city Ubud, the list has one row.
   */
  createTravelerDetailExtensionWidget(traveler: TravelerFormData) {
    const form = traveler['INSURANCE.TF'] as InsuranceTravelerForm | undefined;
    const address = form?.addressNestedSelectField;
    if (!address) return null;
    const rows = [
      { key: getText('ins_booking_traveler_extension_province'), value: address.province },
      { key: getText('ins_booking_traveler_extension_city'), value: address.city },
    ];
    return <LabelValueList rows={rows.filter(({ value }) => value)} />;
  }

  generateCreateBookingMainProductSpec(information?: InsuranceProductInformation) {
    const spec = new CreateBookingProductSpec();
    spec.productType = PRODUCT_TYPE.INSURANCE;
    spec.insuranceBookingPageSpec =
      information?.insuranceBookingProductInformation?.insuranceBookingPageSpec;
    return spec;
  }

  /**
   * The product must be stored before trackSegmentAdjustVisit, which reads it. If the response
   * holds no insurance, undefined is stored and that call sends no funnel step.
   */
  onBookingPageLoaded(...[bookingResponse]: Given<'onBookingPageLoaded'>) {
    const information: InsuranceProductInformation | undefined =
      BookingResponseSelector.getBookingProductInformation(bookingResponse, PRODUCT_TYPE.INSURANCE);
    this.tracking.setProductInformation(information);
    this.tracking.trackLoadSuccess();
    this.tracking.trackSegmentAdjustVisit();
  }

  onBookingPageError() {
    this.tracking.trackLoadError();
  }

  /** A health insurance may ask who its customer is. The add-on of this type does so, and books again. */
  onProductErrorFromCreateBookingResponse(
    ...given: Given<'onProductErrorFromCreateBookingResponse'>
  ) {
    // The first five arguments are skipped by position, so the commas have to match the order in
    // the base class.
    const [, , , , , addOnErrors, setAddOnSpec, bookingActionAccessor] = given;
    for (const { id, errorCode } of addOnErrors?.errors ?? []) {
      if (id !== INSURANCE_HEALTH_USER_AUTH) continue;
      const spec = new CreateBookingProductSpecificAddOnSpec();
      spec.id = INSURANCE_HEALTH_USER_AUTH;
      spec.type = INSURANCE_HEALTH_USER_AUTH;
      // The errorCode of this error is handed on as the token. The accessor goes along so that the
      // add-on can act on the booking itself.
      spec.insuranceHealthUserAuthAddOn = {
        requireOTP: true,
        MFA_REQUEST: true,
        token: errorCode,
        bookingActionAccessor,
      };
      setAddOnSpec(INSURANCE_HEALTH_USER_AUTH, spec);
    }
  }

  onProceedToPostBookingPage(...[response]: Given<'onProceedToPostBookingPage'>) {
    // These defaults replace undefined but not null.
    const { bookingId = '', auth = '', invoiceId = '', payAuth = '' } = response;
    // Neither report is awaited, so the way to payment doesn't depend on when they finish.
    this.tracking.trackCreateBookingSuccess(bookingId);
    this.tracking.trackSegmentAdjustCreateBooking(bookingId);
    nativeNavigation.navigateToPayment({
      bookingId,
      auth,
      invoiceId,
      payAuth,
      productType: nativeNavigation.PAYMENT_TYPE.INSURANCE,
    });
  }

  onBackPressed() {
    this.tracking.trackBackButton();
  }
}
