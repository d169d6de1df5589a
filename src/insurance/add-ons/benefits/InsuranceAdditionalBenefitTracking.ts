import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_SUB_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import {
  ACTION_CATEGORY,
  PAGE_NAME,
  TRACKING_NAME,
} from '@/insurance/shared/insuranceTrackingNames';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import {
  type AdditionalBenefitOption,
  type AdditionalBenefitSelection,
  getDefaultChoice,
  getSelectedChoice,
} from './additionalBenefit';

interface ChosenBenefits {
  /** All on offer. */
  benefits: AdditionalBenefitOption[];
  selectedItems: AdditionalBenefitSelection[];
  totalBenefitPrice: CurrencyValue;
}

/** What the events of a car and of a motorcycle are called. */
const vehicles = {
  CAR: {
    pageName: PAGE_NAME.AUTO_INSURANCE_ADDITIONAL_PROTECTION_PAGE,
    field: 'autoAdditionalProtection',
    trackingName: TRACKING_NAME.AUTO_INSURANCE_ADDITIONAL_PROTECTION_PAGE,
  },
  MOTORCYCLE: {
    pageName: PAGE_NAME.AUTO_MOTORCYCLE_INSURANCE_ADDITIONAL_PROTECTION_PAGE,
    field: 'autoMotorcycleAdditionalProtection',
    trackingName: TRACKING_NAME.AUTO_MOTORCYCLE_INSURANCE_ADDITIONAL_PROTECTION_PAGE,
  },
};

export class InsuranceAdditionalBenefitTracking extends InsuranceTracking {
  private vehicle?: (typeof vehicles)[keyof typeof vehicles];

  constructor(
    productType: InsuranceProductSpec['productType'],
    productSubType: InsuranceProductSpec['productSubType'],
  ) {
    super();
    if (productType === PRODUCT_TYPE.AUTO) {
      const isMotorcycle = productSubType === PRODUCT_SUB_TYPE.AUTO.MOTORCYCLE;
      this.vehicle = isMotorcycle ? vehicles.MOTORCYCLE : vehicles.CAR;
      this.pageName = this.vehicle.pageName;
    } else if (productType === PRODUCT_TYPE.HEALTH) {
      this.pageName = PAGE_NAME.HEALTH_HCP_ADDITIONAL_BENEFIT_PAGE;
    }
  }

  trackContinueButton = this.sender(async (chosen: ChosenBenefits) => {
    if (!this.pageName) return;
    const eventSeq = await this.getEventSequence();
    if (!this.vehicle) {
      await this.trackClick(ACTION_CATEGORY.HEALTH_SELECT_PLAN_BUTTON, {
        eventSeq,
        actionLabel: JSON.stringify(chosen.selectedItems.map(describeSelection)),
      });
      return;
    }
    const { field, trackingName } = this.vehicle;
    await Promise.all([
      this.trackClick(ACTION_CATEGORY.SELECT_PLAN_BUTTON, { eventSeq }),
      this.trackInternal({
        payload: { [field]: JSON.stringify(describeOffer(chosen)), eventSeq },
        config: { trackingName },
      }),
    ]);
  });
}

function describeOffer({ benefits, selectedItems, totalBenefitPrice }: ChosenBenefits) {
  const selections = benefits.map(({ groupId }) =>
    selectedItems.find(({ benefitGroupId }) => benefitGroupId === groupId),
  );
  const prices = benefits.map((benefit, index) => {
    const selection = selections[index];
    return (selection ? getSelectedChoice(selection) : getDefaultChoice(benefit))?.price;
  });
  return {
    additionalProtectionId: benefits.map(({ groupId }) => groupId),
    additionalProtectionName: benefits.map(({ title }) => title),
    additionalProtectionSelected: selections.map(Boolean),
    protectionInsuredAmount: prices.map((price) => price?.amount),
    protectionInsuredCurrency: prices.map((price) => price?.currency),
    totalProtectionInsuredAmount: totalBenefitPrice.amount,
    totalProtectionInsuredCurrency: totalBenefitPrice.currency,
  };
}

function describeSelection(selection: AdditionalBenefitSelection) {
  const { benefitGroupId, benefitId, benefitData } = selection;
  const choice = getSelectedChoice(selection);
  return {
    additional_benefit_section_id: benefitGroupId,
    additional_benefit_section_name: benefitData.title,
    additional_benefit_id: benefitId,
    additional_benefit_name: choice?.title ?? '',
    additional_benefit_price_amount: currencyValueFormatter.trackingAmount(choice?.price),
    additional_benefit_price_currency: choice?.price?.currency,
  };
}
