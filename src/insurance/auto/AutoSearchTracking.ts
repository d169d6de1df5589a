import { InsuranceTracking } from '@/insurance/shared/InsuranceTracking';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import type { AutoSubType, InsuranceProductType } from '@/insurance/shared/insuranceConstants';
import {
  ACTION_CATEGORY,
  PAGE_NAME,
  TRACKING_NAME,
} from '@/insurance/shared/insuranceTrackingNames';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { AccessoriesOffer } from './accessories/AccessoriesPicker';
import type { AutoOption } from './autoFormActions';

/** What was searched for, and what could have been added to it. */
interface TrackedSearch {
  estimatedPrice?: CurrencyValue;
  accessories?: AccessoriesOffer | null;
  accessoriesPrice?: CurrencyValue;
  accessoriesItems?: string[];
  year?: AutoOption;
  brand?: AutoOption;
  model?: AutoOption;
  plate?: AutoOption;
}

const pages = {
  CAR: {
    pageName: PAGE_NAME.AUTO_INSURANCE_SEARCH_PAGE,
    visit: 'CAR_INSURANCE_PRODUCT_VISITED',
    searchEvent: TRACKING_NAME.AUTO_INSURANCE_SEARCH_PAGE,
  },
  MOTORCYCLE: {
    pageName: PAGE_NAME.AUTO_MOTORCYCLE_INSURANCE_SEARCH_PAGE,
    visit: 'MOTOR_INSURANCE_PRODUCT_VISITED',
    searchEvent: TRACKING_NAME.AUTO_MOTORCYCLE_INSURANCE_SEARCH_PAGE,
  },
} as const satisfies Record<AutoSubType, object>;

export class AutoSearchTracking extends InsuranceTracking {
  constructor(
    readonly productType: InsuranceProductType,
    readonly productSubType: AutoSubType,
  ) {
    super();
    this.pageName = pages[productSubType].pageName;
  }

  trackAccessoriesClick = this.sender(() => this.trackClick(ACTION_CATEGORY.ADD_ACCESSORIES_LINK));

  trackAssistanceClick = this.sender(() => this.trackClick(ACTION_CATEGORY.GET_HELP_LINK));

  trackSegmentAdjustVisit = this.sender(() =>
    this.trackFunnelVisit(pages[this.productSubType].visit, {
      segment: {},
      adjust: { dm_product_type: PRODUCT_TYPE.AUTO[this.productSubType] },
    }),
  );

  trackFormSubmit = this.sender(async (search: TrackedSearch) => {
    const eventSeq = await this.getEventSequence();
    await this.trackClick(ACTION_CATEGORY.AUTO_SEARCH_BUTTON, { eventSeq });
    const properties =
      this.productSubType === 'CAR'
        ? {
            autoCarProperty: describeVehicle('car', search),
            autoAccessory: describeAccessories(search),
          }
        : { autoMotorcycleProperty: describeVehicle('motorcycle', search) };
    await this.trackInternal({
      payload: { ...properties, eventSeq },
      config: { trackingName: pages[this.productSubType].searchEvent },
    });
  });
}

const describeVehicle = (
  kind: string,
  { estimatedPrice, year, brand, model, plate }: TrackedSearch,
) =>
  JSON.stringify({
    [`${kind}ValueAmount`]: estimatedPrice?.amount,
    [`${kind}ValueCurrency`]: estimatedPrice?.currency,
    [`${kind}Year`]: year?.value,
    [`${kind}BrandId`]: brand?.value,
    [`${kind}BrandName`]: brand?.label,
    [`${kind}ModelId`]: model?.value,
    [`${kind}ModelName`]: model?.label,
    [`${kind}PlateRegionId`]: plate?.value,
    [`${kind}PlateRegionName`]: plate?.label,
  });

const describeAccessories = ({
  accessories,
  accessoriesPrice,
  accessoriesItems,
}: TrackedSearch) => {
  const offered = accessories?.accessories?.map(({ value }) => value);
  return JSON.stringify({
    accessoryName: offered,
    accessorySelected: offered?.map((value) => accessoriesItems?.includes(value) ?? null),
    totalInsuredAccessoryAmount: accessoriesPrice?.amount,
    totalInsuredAccessoryCurrency: accessoriesPrice?.currency,
  });
};
