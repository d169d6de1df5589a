import { BUILDING_COVERAGE, type BuildingCoverage } from '@/insurance/property/buildingCoverage';
import type { InsuranceSpecProperty } from '@/insurance/shared/insuranceSpecs';
import type { ObjectCoverage } from '../renewalReview';

/** Gives a part that has no worth yet the currency of the others, in which it is typed and sent. */
export function withCurrency(coverages?: ObjectCoverage[]): ObjectCoverage[] | undefined {
  const currency = coverages?.find(({ price }) => price?.currency)?.price?.currency;
  return coverages?.map((coverage) => ({ ...coverage, price: { currency, ...coverage.price } }));
}

/** What of a home is insured, for the backend. Whatever isn't covered is worth nothing there. */
export function getPropertyProtectSpec(
  coverages?: ObjectCoverage[],
): InsuranceSpecProperty['propertyProtectSpec'] {
  if (!coverages) return undefined;
  const getValue = (part: BuildingCoverage) => {
    const coverage = coverages.find(({ value }) => value === part);
    if (!coverage) return undefined;
    return coverage.selected ? coverage.price : { ...coverage.price, amount: '0' };
  };
  return {
    buildingValue: getValue(BUILDING_COVERAGE.BUILDING),
    contentValue: getValue(BUILDING_COVERAGE.CONTENT),
  };
}
