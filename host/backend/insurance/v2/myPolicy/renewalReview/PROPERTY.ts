/*
 * Builds the home renewal from the values of the building and its contents, either those in the
 * request or those of the policy. The values are settled first, then a building that is too dear
 * is turned away, and only then are the benefits and the price put together. A `bare-home`
 * customer has no contents by default, which lowers the price and drops the theft benefit.
 */
import { dayInWords, sample } from '@host/sample';
import type { RenewalReview } from '../renewalReview';

const rupiah = (amount: number) => ({ amount, currency: 'IDR' });

/** Reckoned from last year's, so it isn't whole. */
const buildingOfPolicy = rupiah(850_000_000.4);

/** A home costs a thousandth of its value, and what is in it three thousandths. */
export default sample<RenewalReview>(({ data, customer }) => {
  const hasContent = customer !== 'bare-home';
  // Each value has its own default, so a request may change one and leave out the other.
  const { buildingValue = buildingOfPolicy, contentValue = rupiah(hasContent ? 50_000_000 : 0) } =
    ('insuranceSpecRenewalProduct' in data &&
      data.insuranceSpecRenewalProduct.insuranceSpecProperty?.propertyProtectSpec) ||
    {};
  // Cut to whole rupiah before the limit and the price are worked out: 850,000,000.4 counts as
  // 850,000,000.
  const building = Math.trunc(Number(buildingValue.amount));
  const content = Number(contentValue.amount);
  // Exactly 5,000,000,000 still passes.
  if (building > 5_000_000_000) {
    return {
      renewalStatus: 'ERROR',
      infoMessage: 'Homes worth more than Rp 5.000.000.000 have to be inspected first.',
    };
  }
  // With the default values the premium is 850,000 for the building and 150,000 for the contents,
  // 1,000,000 in all before the duty.
  return {
    renewalStatus: 'OK',
    productType: 'PROPERTY',
    productSubType: 'PROPERTY_PROTECT',
    planId: 4202,
    productIcon: '/host/pictures/benefits/home.svg',
    productTypeName: 'Home Insurance',
    coverageTitle: 'House',
    coverageDescription: 'You live in it yourself',
    policyTitle: 'Jalan Kemang Raya 24',
    policyDescription: 'Jakarta Selatan 12730',
    policyDuration: '1 year',
    startDate: dayInWords(21),
    endDate: dayInWords(385),
    planLogo: '/host/pictures/insurers/lintas.svg',
    productName: 'Home Plus',
    planBenefitList: [
      {
        benefitType: 'FIRE',
        benefitLogo: '/host/pictures/benefits/fire.svg',
        benefitTitle: 'Fire and lightning',
        benefitSubtitle: '<p>The full value</p>',
      },
      ...(content > 0
        ? [
            {
              benefitType: 'THEFT',
              benefitLogo: '/host/pictures/benefits/luggage.svg',
              benefitTitle: 'Theft',
              benefitSubtitle: '<p>What was in the house</p>',
            },
          ]
        : []),
    ],
    pricingItems: [
      {
        label: 'Home Plus',
        price: { currencyValue: rupiah(building / 1000 + (3 * content) / 1000) },
      },
      { label: 'Policy and stamp duty', price: { currencyValue: rupiah(40_000) } },
    ],
    policyObjectCoverages: [
      { value: 'BUILDING', label: 'Building', price: buildingOfPolicy, selected: true },
      hasContent
        ? { value: 'CONTENT', label: 'Contents', price: contentValue, selected: true }
        : { value: 'CONTENT', label: 'Contents', selected: false },
    ],
  };
});
