import type { ProductAddOnType } from '@/booking-form/bookingFormConstants';
import { type InsurancePageName, InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

/** By what is insured: the product, and where there are several kinds of it, its sub-type. */
const pageNames: Partial<Record<ProductAddOnType, Record<string, InsurancePageName | undefined>>> =
  {
    INSURANCE_PHOTOS: {
      'AUTO CAR': PAGE_NAME.AUTO_INSURANCE_ADD_PHOTO_PAGE,
      'AUTO MOTORCYCLE': PAGE_NAME.AUTO_MOTORCYCLE_INSURANCE_ADD_PHOTO_PAGE,
    },
    INSURANCE_HEALTH_POLICY_HOLDER: {
      HEALTH_VENARO_TEKAL: PAGE_NAME.HEALTH_VENARO_TEKAL_INSURANCE_ADD_POLICY_HOLDER_PAGE,
      HEALTH_CANCER: PAGE_NAME.HEALTH_CANCER_INSURANCE_ADD_POLICY_HOLDER_PAGE,
    },
    INSURANCE_HEALTH_INSURED_PERSON: {
      HEALTH_VENARO_TEKAL: PAGE_NAME.HEALTH_VENARO_TEKAL_INSURANCE_INSURED_DETAILS_PAGE,
      HEALTH_CANCER: PAGE_NAME.HEALTH_CANCER_INSURANCE_INSURED_DETAILS_PAGE,
    },
    INSURANCE_HEALTH_QUESTIONNAIRE: {
      HEALTH_VENARO_TEKAL: PAGE_NAME.HEALTH_VENARO_TEKAL_INSURANCE_HEALTH_QUESTIONNAIRE_PAGE,
      HEALTH_CANCER: PAGE_NAME.HEALTH_CANCER_INSURANCE_HEALTH_QUESTIONNAIRE_PAGE,
      TERM_LIFE: PAGE_NAME.INSURANCE_TERM_LIFE_BENEFICIARY_PAGE,
    },
  };

/** Of the page of an add-on. For products without a page name nothing is reported. */
export class AddOnTracking extends InsuranceTracking {
  constructor(type: ProductAddOnType, productType = '', productSubType?: string | null) {
    super();
    const names = pageNames[type] ?? {};
    this.pageName = names[productType] ?? names[`${productType} ${productSubType}`];
  }

  trackSubmitButton = this.sender(() => this.trackClick(ACTION_CATEGORY.SAVE_BUTTON));

  /** Of the kinds of photos that were on offer, the one that the customer has handed in. */
  trackPhotos = this.sender((group: { key?: string; label?: string }) =>
    this.trackClick(ACTION_CATEGORY.CONTINUE_PHOTO_BUTTON, {
      nonInteraction: true,
      actionLabel: JSON.stringify({
        radio_button_content_key_id: group.key,
        radio_button_label: group.label,
      }),
    }),
  );
}
