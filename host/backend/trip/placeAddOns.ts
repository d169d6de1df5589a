/*
 * Builds the add-ons that have to do with a place: an address for a home and the guests of a
 * hotel. The add-ons for people and vehicles use title too, and those for vehicles also
 * addressAddOn.
 */
import { dayInWords } from '@host/sample';
import type { ProductAddOnInformation, ProductAddOnsDisplay } from '@/booking-form/bookingRecords';
import type { FullAddressDisplay } from '@/insurance/add-ons/address/fullAddress';

/**
 * Marks the heading as required, which is why hotelAddOns, whose add-ons are optional, writes out
 * its own.
 */
export const title = (label: string): ProductAddOnInformation => ({
  type: 'TITLE',
  titleDisplay: { label, required: true },
});

/** Asks for an address, of which the first places may be known. */
export function addressAddOn(...known: string[]): ProductAddOnInformation {
  // The order matters, from the largest to the smallest: known places are matched by index, and an
  // id is the path down to its level. With 'DKI Jakarta' and 'Jakarta Selatan' known, CITY gets
  // the id 'DKI Jakarta/Jakarta Selatan' and is locked, while SUBDISTRICT and URBAN get '0', no
  // default, and stay editable.
  const levels = ['PROVINCE', 'CITY', 'SUBDISTRICT', 'URBAN'] as const;
  const insuranceFullAddressDisplay: FullAddressDisplay = {
    countryId: 'ID',
    addressOption: Object.fromEntries(
      levels.map((level, index) => [
        level,
        {
          id: index < known.length ? known.slice(0, index + 1).join('/') : '0',
          defaultValue: known[index],
          isEditable: index >= known.length,
        },
      ]),
    ),
  };
  return { type: 'INSURANCE_FULL_ADDRESS', insuranceFullAddressDisplay };
}

/**
 * Without a known place all four levels are open.
 */
export const homeAddOns = (): ProductAddOnsDisplay => ({
  mandatoryProductAddOnInformation: [title('Your home'), addressAddOn()],
});

/** The hotel has told who comes. */
export const hotelAddOns = (): ProductAddOnsDisplay => ({
  optionalProductAddOnInformation: [
    { type: 'TITLE', titleDisplay: { label: 'Your guests' } },
    {
      type: 'INSURANCE_INSURED_PERSON',
      insuranceInsuredPersonDisplay: {
        insuredPersonForms: [
          {
            personName: 'Ayu Lestari',
            displayList: [
              { label: 'Date of birth', value: '2 Mar 1994' },
              { label: 'Insured from', value: dayInWords(3) },
            ],
          },
          {
            personName: 'Raden Bagus Kusumawardhana Pratama Adiningrat',
            displayList: [
              { label: 'Date of birth', value: '17 Aug 1991' },
              { value: 'Late arrival' },
            ],
          },
        ],
      },
    },
  ],
});
