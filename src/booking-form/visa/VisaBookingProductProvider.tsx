/*
 * Shows a visa with the same summary widget in both layouts of the product summary.
 */
import { BaseBookingProductProvider } from '../BaseBookingProductProvider';
import type { BookingProductInformation } from '../bookingRecords';
import { VisaProductSummaryWidget } from './VisaProductSummaryWidget';

export class VisaBookingProductProvider extends BaseBookingProductProvider {
  /**
   * Wraps the vertical widget in a list, so a change to that one shows here too.
   */
  createHorizontalProductSummaryWidgets(information: BookingProductInformation) {
    return [this.createVerticalProductSummaryWidget(information)];
  }

  createVerticalProductSummaryWidget(information: BookingProductInformation) {
    return <VisaProductSummaryWidget {...information} />;
  }
}
