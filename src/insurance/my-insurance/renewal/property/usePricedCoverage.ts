import { PRODUCT_SUB_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { submitForm } from '@/insurance/shared/submitForm';
import { getText } from '@/localisation/i18nFacade';
import { isPriced } from '../renewalPrices';
import {
  type ObjectCoverage,
  type RenewalReviewResponse,
  type RenewedPolicy,
  renewalReview,
} from '../renewalReview';
import { getPropertyProtectSpec } from './objectCoverage';

/** What a home is insured for from now on, and what that costs. */
export type ChangedCoverage = Pick<
  RenewalReviewResponse,
  'policyObjectCoverages' | 'pricingItems' | 'planBenefitList'
>;

/** Asks for the price of another coverage; gives it, or says why there is none. */
export function usePricedCoverage(policy: RenewedPolicy) {
  const submit = useInsuranceRequest(submitForm);
  const review = useInsuranceRequest(renewalReview);

  return async (coverages: ObjectCoverage[]): Promise<ChangedCoverage | string> => {
    const failure = getText('general_error_internal_server_error');
    const insuranceSpecProperty = { propertyProtectSpec: getPropertyProtectSpec(coverages) };
    try {
      const { status, errorMessage } = await submit({
        productType: PRODUCT_TYPE.PROPERTY,
        productSubType: PRODUCT_SUB_TYPE.PROPERTY.PROPERTY_PROTECT,
        insuranceSpecProperty,
      });
      if (status !== 'VALID') return errorMessage || failure;
      const { renewalStatus, infoMessage, pricingItems, planBenefitList } = await review({
        ...policy,
        insuranceSpecRenewalProduct: { insuranceSpecProperty },
      });
      return renewalStatus === 'ERROR' || !isPriced(pricingItems)
        ? infoMessage || failure
        : { policyObjectCoverages: coverages, pricingItems, planBenefitList };
    } catch {
      return failure;
    }
  };
}
