/*
 * Supplies what is particular to visas in the booking flow: texts, breadcrumbs, the product spec
 * sent when booking, and the way to payment. What isn't overridden here comes from the base
 * provider.
 */
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { BaseBookingProvider } from '../BaseBookingProvider';
import { PRODUCT_TYPE } from '../bookingFormConstants';
import type { BookingProductInformation, CreateBookingResponse } from '../bookingRecords';
import { CreateBookingProductSpec } from '../bookingSpecs';
import {
  getCreateBookingAuth,
  getCreateBookingBookingId,
  getCreateBookingInvoiceId,
} from '../createBookingResponseSelector';
import type { VisaProductInformation } from './visaRecords';

/** Books a visa. */
export class VisaBookingProvider extends BaseBookingProvider {
  getTitle() {
    return getText('visa_booking_form_general_title');
  }

  getLoadingMessage() {
    return {
      emptyTitle: false,
      title: getText('visa_loading_general'),
      message: getText('general_loading_fullscreen_title'),
      themeColor: appResources.color.brandKarvelBlue,
    };
  }

  getBreadcrumbList() {
    return [
      getText('visa_breadcrumb_prebooking_title'),
      getText('visa_breadcrumb_booking_title'),
      getText('visa_breadcrumb_payment_title'),
    ];
  }

  /**
   * Index 0 marks the first of the three breadcrumbs as the active one.
   */
  getBreadcrumbSpec() {
    return { list: this.getBreadcrumbList(), activeIndex: 0 };
  }

  /**
   * Takes over the page spec of the visa unchanged. The visa information has to be present: the
   * cast only satisfies the types, and taking a property out of undefined throws.
   */
  generateCreateBookingMainProductSpec({
    visaBookingProductInformation,
  }: BookingProductInformation) {
    const { visaBookingPageSpec } = visaBookingProductInformation as VisaProductInformation;
    const spec = new CreateBookingProductSpec();
    spec.productType = PRODUCT_TYPE.VISA;
    spec.visaBookingPageProductSpec = visaBookingPageSpec;
    return spec;
  }

  /**
   * A missing id or auth becomes an empty string, so the payment page is opened even when the
   * response lacks one of them.
   */
  onProceedToPostBookingPage(response: CreateBookingResponse) {
    nativeNavigation.navigateToPayment({
      bookingId: getCreateBookingBookingId(response) ?? '',
      auth: getCreateBookingAuth(response) ?? '',
      invoiceId: getCreateBookingInvoiceId(response) ?? '',
      productType: nativeNavigation.PAYMENT_TYPE.VISA,
    });
  }
}
