import { UserProviderModule } from '@/platform/UserProviderModule';
import { ROUTE_STD_BOOKING_FORM } from '@/shared/navigation/coreRouteNames';
import { navigationService } from '@/shared/navigation/navigationService';
import type { BaseBookingProvider } from './BaseBookingProvider';
import type { ProductType } from './bookingFormConstants';
import type { BookingPageRequest, BookingTrackingSpec, SelectedPriceSpec } from './bookingRecords';
import type { BookingProductSpec } from './bookingSpecs';

/** What the route of the form is opened with. */
export type BookingFormRouteParams = {
  bookingAccessor: BookingAccessor;
  bookingProvider: BaseBookingProvider;
  owner: ProductType;
};

/**
 * Opens the booking form for a product:
 *
 *     const spec = new BookingProductSpec();
 *     spec.type = PRODUCT_TYPE.VISA;
 *     spec.visaBookingPageProductSpec = chosenVisa;
 *
 *     const accessor = new BookingAccessor();
 *     accessor.setProductSpec(spec);
 *     accessor.setBookingProvider(new VisaBookingProvider());
 *     accessor.setSelectedPrice(price.amount, price.currency);
 *     accessor.setTrackingSpec(PRODUCT_TYPE.VISA);
 *     accessor.setOwner(PRODUCT_TYPE.VISA);
 *     accessor.navigate();
 */
export class BookingAccessor {
  readonly addOnProductSpecs: [] = [];
  readonly currency = UserProviderModule.getCurrency();
  bookingProductSpec?: BookingProductSpec;
  selectedPrice?: SelectedPriceSpec;
  trackingSpec?: BookingTrackingSpec;
  owner?: ProductType;
  bookingProvider?: BaseBookingProvider;

  setProductSpec(bookingProductSpec: BookingProductSpec): void {
    this.bookingProductSpec = bookingProductSpec;
  }

  setBookingProvider(bookingProvider: BaseBookingProvider): void {
    this.bookingProvider = bookingProvider;
  }

  setSelectedPrice(amount?: number | string, currency?: string): void {
    this.selectedPrice = { selectedPrice: { amount, currency, nullOrEmpty: false } };
  }

  setTrackingSpec(searchId = '', contexts: object = {}): void {
    this.trackingSpec = { contexts, searchId };
  }

  setOwner(owner: ProductType): void {
    this.owner = owner;
  }

  /** What the form asks the server with, as the accessor stands at that moment. */
  getPayload(): BookingPageRequest {
    const { addOnProductSpecs, currency, selectedPrice, bookingProductSpec, trackingSpec } = this;
    if (!bookingProductSpec) throw new Error('A booking needs a product: call setProductSpec.');
    return {
      addOnProductSpecs,
      currency,
      selectedPrice,
      selectedProductSpec: bookingProductSpec.getSpec(),
      trackingSpec,
    };
  }

  /** With `isNavigateWithReplace` the way back leads past the screen that opens the form. */
  navigate({ isNavigateWithReplace = false } = {}): void {
    const { bookingProvider, owner } = this;
    const open = isNavigateWithReplace ? navigationService.replace : navigationService.navigate;
    open(ROUTE_STD_BOOKING_FORM, { bookingAccessor: this, bookingProvider, owner });
  }
}
