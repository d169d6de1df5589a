import type { AddOnSpec, StoredAddOn } from '@/shared/store/bookingEntries';
import type { ProductType } from './bookingFormConstants';
import type { SelectedProductSpec } from './bookingRecords';

/** The main product, as the form is opened with it. Only the page spec of its own type is filled. */
export class BookingProductSpec {
  type?: ProductType;
  insuranceBookingPageSpec?: unknown;
  visaBookingPageProductSpec?: unknown;

  getSpec(): SelectedProductSpec {
    const { type, insuranceBookingPageSpec, visaBookingPageProductSpec } = this;
    return { productType: type, insuranceBookingPageSpec, visaBookingPageProductSpec };
  }
}

/** The main product, as it is booked. */
export class CreateBookingProductSpec {
  productType?: ProductType;
  insuranceBookingPageSpec?: unknown;
  visaBookingPageProductSpec?: unknown;

  getSpec(): SelectedProductSpec {
    return { ...this };
  }
}

/** What one add-on adds to a booking: its type, as `id` and as `type`, and the one field that belongs to it. */
export class CreateBookingProductSpecificAddOnSpec implements StoredAddOn {
  id?: string;
  type?: string;
  insuranceAutoVehicleDetailsAddon?: unknown;
  insurancePhotosAddon?: unknown;
  insuranceFullAddressAddon?: unknown;
  insuranceHealthPolicyHolderAddOn?: unknown;
  insuranceHealthInsuredPersonAddOn?: unknown;
  insuranceHealthQuestionnaireAddOn?: unknown;
  insuranceHealthBeneficiaryPersonAddOn?: unknown;
  insuranceAdditionalDataAddOn?: unknown;
  insuranceHealthUserAuthAddOn?: unknown;

  getSpec(): AddOnSpec {
    return { ...this };
  }
}
