import { useState } from 'react';
import { CLAIM_TAB } from '@/insurance/my-insurance/myInsuranceParams';
import {
  ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT,
  ROUTE_INSURANCE_MY_INSURANCE,
} from '@/insurance/root/insuranceRouteNames';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { CompatNavigation } from '@/shared/navigation/types';
import type { ClaimedPolicy, InsuranceCertificateTracking } from './InsuranceCertificateTracking';
import type { InsuranceDetailInfo } from './insuranceDetailInfo';

interface ClaimsOptions {
  navigation: CompatNavigation;
  tracking: InsuranceCertificateTracking;
  policy: InsuranceDetailInfo;
  /** As events name it. */
  claimedPolicy: ClaimedPolicy;
  insuranceBookingItemId?: string | number;
}

/** Where claims are made and followed: at the insurer where the policy says so, else in the screens of insurance. */
export function useClaims({
  navigation,
  tracking,
  policy,
  claimedPolicy,
  insuranceBookingItemId,
}: ClaimsOptions) {
  const [insurerPage, setInsurerPage] = useState({ url: '', visible: false });

  const openAtInsurer = (url: string) => {
    if (policy.proceedClaimType === 'WEBVIEW') setInsurerPage({ url, visible: true });
    else deepLinkOpener.openURL(url);
  };

  return {
    submitClaim: useOpeningPress(() => {
      tracking.trackSubmitClaimClick(claimedPolicy);
      if (policy.proceedClaimLink) {
        openAtInsurer(policy.proceedClaimLink);
        return;
      }
      navigation.navigate(ROUTE_INSURANCE_CLAIM_SELECT_BENEFIT, {
        productName: policy.insuranceProductName,
        policyId: policy.insurancePolicyId,
        insuranceBookingItemId,
      });
    }),

    openClaimList: useOpeningPress(() => {
      tracking.trackViewClaimButton(claimedPolicy);
      if (policy.proceedClaimListLink) openAtInsurer(policy.proceedClaimListLink);
      else navigation.push(ROUTE_INSURANCE_MY_INSURANCE, { initialPage: CLAIM_TAB });
    }),

    /** For `ClaimProviderModal`. */
    insurerPage: {
      ...insurerPage,
      withHeader: policy.proceedClaimWithHeader,
      onClose: () => setInsurerPage({ ...insurerPage, visible: false }),
    },
  };
}
