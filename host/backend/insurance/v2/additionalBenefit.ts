import { sample } from '@host/sample';
import type {
  AdditionalBenefitData,
  AdditionalBenefitRequest,
} from '@/insurance/add-ons/benefits/additionalBenefit';

interface AdditionalBenefit {
  data: AdditionalBenefitRequest;
  answer: AdditionalBenefitData;
}

/** What can be added to the plans of a product lies in a file of its own. */
export default sample<AdditionalBenefit>(({ data: { productType = '' }, customer, read }) =>
  customer === 'no-benefits' ? {} : read(productType),
);
