/*
 * Builds the car renewal and prices it anew from the accessories in the request. A first request,
 * which names none, gets a default choice and value. The chosen codes decide both the premium and
 * which accessories are shown as selected. The additional benefits are only listed with their
 * prices and aren't part of `pricingItems`.
 */
import { dayInWords, sample } from '@host/sample';
import type { RenewalReview } from '../renewalReview';

/**
 * Amounts are sent as numbers with their currency; texts such as `minPriceDisplay` are written by
 * hand and have to be changed along with them.
 */
const rupiah = (amount: number) => ({ amount, currency: 'IDR' });
const accessoryIcon = (name: string) => `/host/pictures/accessories/${name}.svg`;
const benefitIcon = (name: string) => `/host/pictures/benefits/${name}.svg`;

/**
 * All accessories on offer. Each `value` is the code that requests send back and that `chosen` is
 * compared with, so the default codes must be among them.
 */
const accessories = [
  { value: 'AUDIO', label: 'Audio and navigation', icon: accessoryIcon('audio') },
  { value: 'RIMS', label: 'Alloy rims', icon: accessoryIcon('rims') },
  { value: 'FILM', label: 'Window film', icon: accessoryIcon('film') },
  { value: 'RACK', label: 'Roof rack', icon: accessoryIcon('rack') },
];

/** The car alone; its accessories cost a fiftieth of their value. */
const PREMIUM = 5_240_000;

export default sample<RenewalReview>(({ data }) => {
  // Not each kind of request has a renewal product, hence the `in` check. The empty object at the
  // end lets the defaults apply when there is no car in it.
  const { accessories: asked, accessoriesPrice = rupiah(8_000_000) } =
    ('insuranceSpecRenewalProduct' in data && data.insuranceSpecRenewalProduct.insuranceSpecAuto) ||
    {};
  // An empty list is kept, for it means that all accessories were deselected. Only a missing one
  // is replaced by the default.
  const chosen = asked ?? ['AUDIO', 'FILM'];
  // With nothing chosen the value sent along is ignored. By default 8,000,000 / 50 adds 160,000 to
  // the premium, which makes 5,400,000.
  const value = chosen.length > 0 ? Number(accessoriesPrice.amount) : 0;
  return {
    renewalStatus: 'OK',
    productType: 'AUTO',
    productSubType: 'CAR',
    planId: 4711,
    productIcon: '/host/pictures/products/car-rental.svg',
    productTypeName: 'Car Insurance',
    policyTitle: 'Toyota Avanza 1.5 G',
    policyDescription: 'B 1842 KZ, built in 2021',
    policyDuration: '1 year',
    startDate: dayInWords(13),
    endDate: dayInWords(377),
    planLogo: '/host/pictures/insurers/zidov.svg',
    productName: 'Full Cover',
    planBenefitList: [
      {
        benefitType: 'DAMAGE',
        benefitLogo: benefitIcon('home'),
        benefitTitle: 'Repairs in any workshop',
        benefitSubtitle: '<p>You pay <b>Rp 300.000</b> a claim</p>',
      },
      {
        benefitType: 'THEFT',
        benefitLogo: benefitIcon('fire'),
        benefitTitle: 'Theft and total loss',
        benefitSubtitle: '<p>The full value of your car</p>',
      },
    ],
    pricingItems: [
      { label: 'Full Cover', price: { currencyValue: rupiah(PREMIUM + value / 50) } },
      { label: 'Policy and stamp duty', price: { currencyValue: rupiah(60_000) } },
    ],
    policyAccessories: {
      accessories: accessories.map((accessory) => ({
        ...accessory,
        selected: chosen.includes(accessory.value),
      })),
      defaultPrice: rupiah(value),
      minPrice: rupiah(5_000_000),
      maxPrice: rupiah(50_000_000),
      priceStep: rupiah(1_000_000),
      minPriceDisplay: 'Rp 5 million',
      maxPriceDisplay: 'Rp 50 million',
      maxPriceDescription: 'At most a tenth of what your car is worth is paid for its accessories.',
    },
    policyAdditionalBenefits: [
      {
        groupId: 1,
        title: 'Harm to others',
        subtitle: '<p><b>Rp 95.000</b>/year</p>',
        icon: benefitIcon('people'),
        isChecked: true,
        isEditable: false,
        optionData: {
          id: 11,
          price: rupiah(95_000),
          description: 'Injuries and repairs of up to Rp 50 million, as the law asks for.',
        },
      },
      {
        groupId: 2,
        title: 'Floods and storms',
        subtitle: '<p><b>Rp 210.000</b>/year</p>',
        icon: benefitIcon('flood'),
        isChecked: true,
        isEditable: true,
        optionData: {
          id: 21,
          price: rupiah(210_000),
          description: 'Water in the engine, fallen trees and all else that the weather breaks.',
        },
      },
      {
        groupId: 3,
        title: 'Earthquakes and tsunamis',
        subtitle: '<p><b>Rp 175.000</b>/year</p>',
        icon: benefitIcon('home'),
        isChecked: false,
        isEditable: true,
        optionData: {
          id: 31,
          price: rupiah(175_000),
          description: 'Repairs, or what the car is worth if it can’t be repaired.',
        },
      },
    ],
  };
});
