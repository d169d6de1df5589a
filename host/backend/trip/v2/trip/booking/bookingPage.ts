/*
 * Answers the request for the booking page. Insurance is handed on to insuranceBookingPage at
 * once, and everything else is treated as a visa. For a visa the customer's name picks a scenario
 * from visaCustomers, whose counts, countries, price and status shape the answer. The same counts
 * go into the prices, the forms and the cards, so these agree with each other.
 */
import { dayFromToday, sample } from '@host/sample';
import type { BookingPageRequest, BookingPageResponse } from '@/booking-form/bookingRecords';
import type { PricingDisplay } from '@/shared/store/bookingEntries';
import { insuranceBookingPage, type OfferedInsurance } from '../../../insuranceBookingPage';
import { personForms } from '../../../personForms';
import { findVisaCustomer } from '../../../visaCustomers';

/**
 * Amounts are whole rupiah with a sign; a discount is negative, so that the single lines add up to
 * the total.
 */
const line = (group: string, label: string, amount: number): PricingDisplay => ({
  group,
  label,
  amount: { currencyValue: { currency: 'IDR', amount } },
});

/**
 * The number starts at 1: cards(2, 'Adult') gives Adult 1 and Adult 2. A count of 0 gives an empty
 * list, so a scenario without infants has no cards for them.
 */
const cards = (count: number, label: string) =>
  Array.from({ length: count }, (_, index) => ({
    label: `${label} ${index + 1}`,
    dialogTitle: `${label} ${index + 1}`,
    required: true,
  }));

export default sample<{ data: BookingPageRequest; answer: BookingPageResponse }, OfferedInsurance>(
  ({ data, customer, memory }) => {
    // Only this branch uses memory; the answer for a visa is worked out anew from the scenario and
    // the request.
    if (data.selectedProductSpec.productType === 'INSURANCE') {
      return insuranceBookingPage(data, memory, customer);
    }
    // An unknown name gets the scenario of a single adult. Suggestions and splitPage are undefined
    // unless the scenario sets them.
    const { adults, children, infants, suggestions, splitPage, countries, price, status } =
      findVisaCustomer(customer);
    // Infants count in full, so the family of four pays the price four times.
    const travelers = adults + children + infants;
    // Each country has a line of its own, already multiplied by the number of travelers. Courier
    // and discount are counted once for the whole booking, however many visas it has.
    const lines = [
      ...countries.map((country) =>
        line('DEFAULT', `Tourist visa for ${country} (${travelers}x)`, travelers * price),
      ),
      line('DEFAULT', 'Courier', 45_000),
      line('DISCOUNT', 'Members’ discount', -50_000),
    ];
    // The total is not summed from the lines: its 5,000 is the discount of 50,000 less the 45,000
    // for the courier, so these three figures have to change together. For the family it is 1 × 4
    // × 750,000 − 5,000 = 2,995,000. The page is sent in full even when the status is an error. In
    // visitDate the T00:00 makes the day start at local midnight, since JavaScript reads a date
    // without a time as UTC.
    return {
      status,
      trackingSpec: { searchId: data.trackingSpec?.searchId },
      generalResponse: {
        pricingDisplays: [
          ...lines,
          line('TOTAL', 'Total', countries.length * travelers * price - 5_000),
        ],
        splitPage,
        productDisplayType: countries.length > 1 ? 'MULTIPLE' : 'SINGLE',
      },
      cardDisplay: {
        productInformations: countries.map((country) => ({
          cardDisplayType: 'VISA',
          visaBookingProductInformation: {
            cardTitle: `Visa for ${country}`,
            visaCategory: 'Tourist',
            visaType: 'Single entry',
            visitDate: String(new Date(`${dayFromToday(40)}T00:00`).getTime()),
            additionalInformationList: ['Stay for up to 15 days', 'Ready in 7 working days'],
            visaBookingPageSpec: data.selectedProductSpec.visaBookingPageProductSpec,
          },
        })),
      },
      productAddOnsDisplay: {
        mandatoryProductAddOnInformation: [],
        optionalProductAddOnInformation: [
          { type: 'TITLE', titleDisplay: { label: 'Included', required: false } },
          {
            type: 'VISA_SERVICE',
            visaBookingAddonServiceDisplay: {
              serviceDetailsMap: {
                name: 'Application service',
                title: 'We check every document',
                description: 'Somebody calls you when one is missing.',
              },
            },
          },
        ],
        generalProductAddOnInformation: [
          {
            type: 'VISA_TNC',
            visaBookingAddonTnCDisplay: {
              tncDetailsMap: {
                checkboxTitle: 'I agree to the terms of the embassy',
                infoLabel: 'The fee is not refunded when the embassy refuses a visa.',
                moreInfoLabel: 'Read the terms',
                moreInfoLink: 'https://www.quorvanta.com/en-id/visa/terms',
              },
            },
          },
        ],
      },
      contactDisplay: {
        namePreference: 'visa',
        form: personForms.contact,
        displaySpec: {
          title: { label: 'Contact', required: true },
          display: { label: 'Who can we reach?', dialogTitle: 'Contact', required: true },
        },
      },
      travelerDetails: {
        travelerFormSpec: {
          adultCount: adults,
          childCount: children,
          infantCount: infants,
          adultForm: personForms.adult,
          childForm: personForms.child,
          infantForm: personForms.infant,
        },
        travelerDisplaySpec: {
          title: { label: 'Travelers', required: true },
          adultTravelerDisplayData: cards(adults, 'Adult'),
          childTravelerDisplayData: cards(children, 'Child'),
          infantTravelerDisplayData: cards(infants, 'Infant'),
        },
      },
      travelerPickerAutoFill: suggestions,
      paymentBenefit: {
        loyaltyPointAPI: { isEligible: true, amount: 320 },
        installmentAPI: { isShown: true, label: 'Pay in <b>3 instalments</b> without interest' },
      },
    };
  },
);
