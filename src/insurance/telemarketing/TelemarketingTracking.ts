import { type InsurancePageName, InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, ACTION_NAME, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';

const pageNames: Record<string, InsurancePageName | undefined> = {
  TERM_LIFE: PAGE_NAME.LIFE_INSURANCE_PAGE,
  HEALTH_CANCER: PAGE_NAME.CANCER_INSURANCE_SEARCH_RESULT_PAGE,
  HEALTH_VENARO_TEKAL: PAGE_NAME.HEALTH_VENARO_TEKAL_INSURANCE_SEARCH_RESULT_PAGE,
};

/** The page on which a call about this product is offered. On other pages nothing is reported. */
export const getTrackingPageNameByProductType = (
  productType = '',
  productSubType?: string | null,
): InsurancePageName | undefined =>
  productType === 'AUTO' && productSubType === 'CAR'
    ? PAGE_NAME.AUTO_INSURANCE_SEARCH_RESULT_PAGE
    : pageNames[productType];

interface TelemarketingTrackingOptions {
  pageName?: InsurancePageName;
  /** Names the page where nothing else does. */
  productSpec?: InsuranceProductSpec;
}

/** The label of an event: it travels as JSON, its fields in the given order. */
type Label = Record<string, unknown>;

export class TelemarketingTracking extends InsuranceTracking {
  constructor({ pageName, productSpec }: TelemarketingTrackingOptions) {
    super();
    this.pageName =
      pageName ??
      getTrackingPageNameByProductType(productSpec?.productType, productSpec?.productSubType);
  }

  trackProductEntryPointLoad = this.sender(() =>
    this.trackInternal({
      payload: {
        actionName: ACTION_NAME.LOAD,
        actionCategory: ACTION_CATEGORY.TELEMARKETING_BUTTON,
        nonInteraction: true,
      },
    }),
  );

  trackProductEntryPointClick = this.sender(() =>
    this.trackClick(ACTION_CATEGORY.TELEMARKETING_BUTTON),
  );

  trackProductListModalBackConfirmationLoad = this.sender(() =>
    this.trackInternal({
      payload: {
        actionName: ACTION_NAME.LOAD,
        actionCategory: ACTION_CATEGORY.TELEMARKETING_POPUP,
        nonInteraction: false,
      },
    }),
  );

  trackProductListModalBackConfirmationClick = this.sender((isAccepted: boolean) =>
    this.trackClick(ACTION_CATEGORY.TELEMARKETING_POPUP, {
      actionLabel: JSON.stringify({ button_value: isAccepted ? 'yes' : 'no' }),
    }),
  );

  trackTelemarketingPageLoad = this.pageReporter(ACTION_NAME.LOAD);
  trackTelemarketingPageError = this.pageReporter(ACTION_NAME.ERROR);
  trackTelemarketingPressLearnMore = this.clickReporter('TELEMARKETING_LEARN_MORE');
  trackTelemarketingInputField = this.clickReporter('TELEMARKETING_FORM_FIELD');
  trackTelemarketingConsentClick = this.clickReporter('TELEMARKETING_CONSENT_CHECKBOX_NEW');
  trackTelemarketingSubmitClick = this.clickReporter('TELEMARKETING_FORM_SUBMIT_BUTTON');
  trackTelemarketingSubmitContactFromClick = this.clickReporter('TELEMARKETING_SUBMIT_BUTTON');
  trackTelemarketingBackButtonClick = this.clickReporter('TELEMARKETING_BACK_BUTTON');

  private pageReporter(actionName: 'load' | 'error') {
    return this.sender((label: Label) =>
      this.trackInternal({
        payload: {
          actionName,
          actionCategory: ACTION_CATEGORY.PAGE,
          actionLabel: JSON.stringify(label),
          nonInteraction: true,
        },
      }),
    );
  }

  private clickReporter(category: keyof typeof ACTION_CATEGORY) {
    return this.sender((label: Label) =>
      this.trackClick(ACTION_CATEGORY[category], { actionLabel: JSON.stringify(label) }),
    );
  }
}
