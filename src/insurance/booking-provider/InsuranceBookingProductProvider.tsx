/*
 * Gives the booking form its insurance widgets, either one summary of the booking's own plan or a
 * row with a card for each listed plan. The cards of both layouts report through the one tracking
 * object that the provider holds.
 */
import { BaseBookingProductProvider } from '@/booking-form/StandardizedBookingForm';
import { InsuranceBookingTracking } from './InsuranceBookingTracking';
import { InsuranceProductCard } from './InsuranceProductCard';
import { InsuranceProductSummaryCard } from './InsuranceProductSummaryCard';
import type { InsuranceProductInformation } from './insuranceProductInformation';

/** Draws the insurance of a booking. */
export class InsuranceBookingProductProvider extends BaseBookingProductProvider {
  private readonly tracking = new InsuranceBookingTracking();

  createVerticalProductSummaryWidget(information: InsuranceProductInformation) {
    return <InsuranceProductSummaryCard {...information} tracking={this.tracking} />;
  }

  createHorizontalProductSummaryWidgets(information: InsuranceProductInformation) {
    // Missing booking information or a missing list gives an empty row.
    const { productInformationList = [] } = information.insuranceBookingProductInformation ?? {};
    // The plan id is the key, so a plan should be listed only once.
    return productInformationList.map((productInfo) => (
      <InsuranceProductCard
        key={`insuranceProductCard${productInfo.insurancePlanId}`}
        {...information}
        productInfo={productInfo}
        tracking={this.tracking}
      />
    ));
  }

  /** Nothing more is sold along with insurance. */
  generateCreateBookingCrossSellProductSpec() {
    return undefined;
  }
}
