import {
  type InsuranceEvent,
  InsuranceTracking,
  type OpenedScreen,
} from '@/insurance/shared/InsuranceTracking';
import { ACTION_CATEGORY, ACTION_NAME, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { InsuranceDetailInfo } from './insuranceDetailInfo';

/** A policy, as the events about claims name it. */
export interface ClaimedPolicy {
  policy_id?: string;
  agent_booking_id?: string;
  provider_name?: string;
}

export class InsuranceCertificateTracking extends InsuranceTracking {
  pageName = PAGE_NAME.INSURANCE_CERTIFICATE_PAGE;

  trackCoverageClick = this.click(ACTION_CATEGORY.SEE_COVERAGE_BUTTON);
  trackTncClick = this.click(ACTION_CATEGORY.TNC_BUTTON);
  trackClaimClick = this.click(ACTION_CATEGORY.CLAIM_INQUIRY_BUTTON);
  trackResendECertificateClick = this.click(ACTION_CATEGORY.RESEND_ECERTIFICATE_BUTTON);

  trackSubmitClaimClick = this.claimClick(ACTION_CATEGORY.SUBMIT_CLAIM_BUTTON);
  trackViewClaimButton = this.claimClick(ACTION_CATEGORY.VIEW_CLAIMS_BUTTON);
  trackClaimSnackbarClick = this.claimClick(ACTION_CATEGORY.CLAIM_LIST_SNACKBAR_BUTTON);

  trackClaimSnackbarLoad = this.sender((policy: ClaimedPolicy) =>
    this.trackInternal({
      payload: {
        actionCategory: ACTION_CATEGORY.CLAIM_UPDATE_SNACKBAR,
        actionName: ACTION_NAME.LOAD,
        nonInteraction: true,
        actionLabel: JSON.stringify(policy),
      },
    }),
  );

  trackRenewClick = this.sender((insuranceBookingItemId?: string | number) =>
    this.trackClick(ACTION_CATEGORY.RENEW_POLICY_BUTTON, { actionLabel: insuranceBookingItemId }),
  );

  /** The screen is there, and shows this policy. */
  trackPolicyLoad = this.sender(async (screen: OpenedScreen, policy: InsuranceDetailInfo) => {
    await this.trackLoadSuccess(screen, {
      agent_booking_id: policy.insuranceMainProduct?.mainProductBookingId,
      policy_id: policy.insurancePolicyId,
      provider_name: policy.insuranceProvider?.insuranceProviderName,
      is_claimable_qvnt: policy.isClaimable,
    });
    if (policy.certificates?.length) await this.trackLoadEPolicyContainer(policy);
  });

  trackLoadEPolicyContainer = this.sender((policy: InsuranceDetailInfo) =>
    this.trackInternal({
      payload: {
        actionCategory: ACTION_CATEGORY.EPOLICY_CONTAINER,
        actionName: ACTION_NAME.LOAD,
        nonInteraction: false,
        actionLabel: describeDocuments(policy, { policy_ids: policy.insurancePolicyId }),
      },
    }),
  );

  trackClickEPolicyButton = this.sender((policy: InsuranceDetailInfo, position: number) =>
    this.trackClick(ACTION_CATEGORY.VIEW_EPOLICY_BUTTON, {
      nonInteraction: true,
      actionLabel: describeDocuments(policy, {
        policy_id: policy.insurancePolicyId?.split(',')[position],
      }),
    }),
  );

  private click(actionCategory: InsuranceEvent['actionCategory']) {
    return this.sender(() => this.trackClick(actionCategory));
  }

  private claimClick(actionCategory: InsuranceEvent['actionCategory']) {
    return this.sender((policy: ClaimedPolicy) =>
      this.trackClick(actionCategory, { actionLabel: JSON.stringify(policy) }),
    );
  }
}

/** The documents of a policy: all of them, or the one with the given number. */
const describeDocuments = (policy: InsuranceDetailInfo, numbers: object) =>
  JSON.stringify({
    booking_id: policy.insuranceMainProduct?.mainProductBookingId,
    ...numbers,
    provider_name: policy.insuranceProvider?.insuranceProviderName,
    product_type: policy.insuranceProductType,
    product_name: policy.insuranceProductName,
    plan_id: policy.insurancePlanId,
    plan_name: policy.insurancePlanName,
  });
