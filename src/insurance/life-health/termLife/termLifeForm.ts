import type { CuratedPlanListV2Data } from '@/insurance/life-health/sum-insured/curatedPlans';
import type { InsurancePlansRequest } from '@/insurance/shared/fetchInsurancePlans';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import type { InsurancePlanDetailRequest } from '@/insurance/shared/insurancePlanDetailActions';
import type { InsuranceSpecTermLife } from '@/insurance/shared/insuranceSpecs';
import { searchFormRequest } from '@/insurance/shared/searchFormRequest';
import type { ConsentForm } from '@/insurance/telemarketing/ConsentForm';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';

export interface OccupationOption {
  value?: string | number;
  label?: string;
  /** The address of a picture. */
  icon?: string;
  description?: string;
}

/** What the page on which term life is sold says and offers, whichever plan is chosen. */
export interface TermLifeFormData {
  /** These three are texts, or keys of texts. */
  productName?: string;
  productDescription?: string;
  citizenDescription?: string;
  insurerLogo?: string;
  dateOfBirthDefaultValue?: YearMonthDay;
  dateOfBirthDescription?: string;
  defaultOccupation?: string | number;
  occupationOptions?: OccupationOption[];
  /** The insurer's telephone number, and then its e-mail address. */
  contacts?: { contactValue?: string }[];
  /** HTML. */
  noticeInformation?: string;
  consentForm?: ConsentForm;
}

export const fetchFormData = searchFormRequest<TermLifeFormData>('FETCH_TERM_LIFE_FORM_DATA');

/** What the customer has chosen, which is what a price belongs to. */
export interface TermLifeChoice {
  insuranceSpecTermLife: InsuranceSpecTermLife;
  /** That for which `maximumCoverage` stands. */
  maximumCoverageValue?: CurrencyValue;
  plan: InsurancePlan;
}

/** All that the page is drawn from at first. */
export interface TermLifeOffer {
  form: TermLifeFormData;
  planList: CuratedPlanListV2Data;
  /** Without it no plan is offered. */
  first?: TermLifeChoice & { detail: InsurancePlanDetailData };
}

const getSpec = (insuranceSpecTermLife: InsuranceSpecTermLife) => ({
  productType: PRODUCT_TYPE.TERM_LIFE,
  insurancePlanPaymentOptionId: 0,
  insuranceSpecTermLife,
});

export const getPlansRequest = (person: InsuranceSpecTermLife): InsurancePlansRequest => ({
  productType: PRODUCT_TYPE.TERM_LIFE,
  insuranceProductSpec: { ...getSpec(person), productSubType: null },
  currency: UserProviderModule.getCurrency(),
});

export const getDetailRequest = ({
  plan,
  insuranceSpecTermLife,
}: TermLifeChoice): InsurancePlanDetailRequest => ({
  insurancePlanId: plan.planId,
  productType: PRODUCT_TYPE.TERM_LIFE,
  insuranceProductSpec: getSpec(insuranceSpecTermLife),
  currency: UserProviderModule.getCurrency(),
});
