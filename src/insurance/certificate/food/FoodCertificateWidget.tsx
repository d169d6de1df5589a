/*
 * Translates the fields of a food certificate into the props of DetailsCard, with the insured sum
 * as the coverage's details and no documents. The insured person arrives as a bare name, which is
 * wrapped into a list of one for InsuredPersonList.
 */
import { DetailsCard } from '@/insurance/certificate/details/DetailsCard';
import { InsuredPersonList } from '@/insurance/certificate/details/InsuredPersonList';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { getText } from '@/localisation/i18nFacade';
import type { FoodCertificate } from './foodCertificate';

interface FoodCertificateWidgetProps {
  certificate: FoodCertificate;
  onCopyPolicyId?: () => void;
}

/** The policy that came with a meal. It insures one person. */
export function FoodCertificateWidget({
  certificate: { insuranceBundleEatsDetailInfo: policy = {}, insuredName },
  onCopyPolicyId,
}: FoodCertificateWidgetProps) {
  // The list is left out with its heading when there is no name. EATS is neither of the types for
  // which the list draws birth dates, and no country is passed.
  return (
    <DetailsCard
      policyIdText={getText('ins_food_certificate_policy_number_label')}
      policyId={policy.policyId}
      onCopyPolicyId={onCopyPolicyId}
      productName={policy.productName}
      planName={policy.planName}
      insurerLogo={policy.insurerLogo}
      coverage={{
        details: policy.sumInsured,
        startDate: policy.policyStartDate,
        endDate: policy.policyEndDate,
      }}
    >
      {insuredName ? (
        <InsuredPersonList
          passengerList={[{ insuredPersonName: insuredName }]}
          productType={PRODUCT_TYPE.EATS}
        />
      ) : null}
    </DetailsCard>
  );
}
