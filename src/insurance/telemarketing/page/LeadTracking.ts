import { PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import { TelemarketingTracking } from '@/insurance/telemarketing/TelemarketingTracking';
import type { TelemarketingRouteParams } from '@/insurance/telemarketing/telemarketingLead';

/** What happens on the page that asks for a call. Who the customer is stays on the phone. */
export class LeadTracking {
  private readonly tracking = new TelemarketingTracking({
    pageName: PAGE_NAME.INSURANCE_TELEMARKETING_FORM_PAGE,
  });
  private readonly lead: { product_type?: string; form_id: string | null };

  constructor({ insuranceProductSpec, formId }: TelemarketingRouteParams) {
    this.lead = { product_type: insuranceProductSpec?.productType, form_id: formId ?? null };
  }

  onLoaded = (isFilled: boolean) =>
    this.tracking.trackTelemarketingPageLoad({
      ...this.lead,
      field_status: isFilled ? 'pre-filled' : 'not-pre-filled',
    });

  onFailed = (message: string) =>
    this.tracking.trackTelemarketingPageError({ ...this.lead, error_message: message });

  onLearnMore = () => {
    const { form_id, product_type } = this.lead;
    this.tracking.trackTelemarketingPressLearnMore({ form_id, product_type });
  };

  onFieldLeft = (name: string, isFilled: boolean) =>
    this.tracking.trackTelemarketingInputField({
      ...this.lead,
      field_name: name,
      field_value: isFilled ? '***' : '',
    });

  onConsent = (isGiven: boolean) =>
    this.tracking.trackTelemarketingConsentClick({
      ...this.lead,
      opt_type: isGiven ? 'opt-in' : 'opt-out',
    });

  /** With the reason why it wasn't accepted. */
  onSubmitted = (error?: string) =>
    this.tracking.trackTelemarketingSubmitClick({ ...this.lead, ...toOutcome(error) });

  onContactSaved = (error?: string) =>
    this.tracking.trackTelemarketingSubmitContactFromClick({ ...this.lead, ...toOutcome(error) });

  onBack = () => this.tracking.trackTelemarketingBackButtonClick(this.lead);
}

const toOutcome = (error?: string) =>
  error === undefined
    ? { submit_status: 'success' }
    : { submit_status: 'error', error_message: error };
