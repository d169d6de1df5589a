import { type InsuranceEvent, InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, ACTION_NAME, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

type Category = InsuranceEvent['actionCategory'];

/** Reports what happens where insurance is added to a booking. `speedyLabels` makes what the events tell. */
export class SpeedyCheckoutV2Tracking extends InsuranceTracking {
  pageName = PAGE_NAME.SPEEDY_ADDON_PRODUCT_LIST_PAGE;

  trackExpiredBooking = this.labelled(ACTION_CATEGORY.SPEEDY_BOOKING_EXPIRED, {
    actionName: ACTION_NAME.LOAD,
    nonInteraction: true,
  });
  trackExpiredBookingButton = this.labelled(ACTION_CATEGORY.SPEEDY_BOOKING_EXPIRED_BUTTON, {
    actionName: ACTION_NAME.LOAD,
  });
  trackCustomBackButton = this.labelled(ACTION_CATEGORY.BACK_BUTTON);
  trackChangeBooking = this.labelled(ACTION_CATEGORY.SPEEDY_CHANGE_BOOKING);
  trackSeeDetailsClick = this.labelled(ACTION_CATEGORY.SPEEDY_READ_DETAIL);
  trackContinueClick = this.labelled(ACTION_CATEGORY.SPEEDY_LIST_CONTINUE);
  trackCreatedBookingBySkippingBookingPage = this.labelled(ACTION_CATEGORY.BOOKING, {
    actionName: ACTION_NAME.CREATED,
    nonInteraction: true,
  });

  trackBenefitDetailLoad = this.labelled(ACTION_CATEGORY.SPEEDY_BENEFIT_LOAD, {
    actionName: ACTION_NAME.LOAD,
    nonInteraction: true,
  });
  trackBenefitDetailClick = this.labelled(ACTION_CATEGORY.SPEEDY_BENEFIT_READ_MORE);
  trackBenefitDetailClose = this.labelled(ACTION_CATEGORY.SPEEDY_BENEFIT_DETAIL_CLOSE);
  trackBenefitTab = this.sender((category: Category, label: object) =>
    this.trackClick(category, { actionLabel: JSON.stringify(label) }),
  );

  /** An event with a record as its label: a click, unless `more` says otherwise. */
  private labelled(category: Category, more?: InsuranceEvent) {
    return this.sender((label: object) =>
      this.trackClick(category, { actionLabel: JSON.stringify(label), ...more }),
    );
  }
}

const tracking = new SpeedyCheckoutV2Tracking();

/** The same for every screen. */
export const useSpeedyCheckoutV2Tracking = () => tracking;
