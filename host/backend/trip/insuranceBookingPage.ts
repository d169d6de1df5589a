/*
 * Builds the answer for the booking page of an insurance from the request, the remembered plans
 * and the customer. The spec in the request carries the plan IDs, and describe turns each into a
 * card by looking it up among the remembered plans. The flight part of the spec decides how many
 * insured persons are asked for, and insuranceAddOns adds what the product needs beside them.
 */
import type { BookingPageRequest, BookingPageResponse } from '@/booking-form/bookingRecords';
import type { InsuranceProductInformation } from '@/insurance/booking-provider/insuranceProductInformation';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { insuranceAddOns } from './insuranceAddOns';
import { personForms } from './personForms';

/** What the backend remembers of the insurance that it has offered. */
export interface OfferedInsurance {
  /**
   * speedy/plans.ts fills this list with IDs and names only, and speedy/detail.ts reads it, so a
   * change of its shape touches all three.
   */
  insurancePlans: InsurancePlan[];
}

const product = (name: string) => `/host/pictures/products/${name}.svg`;

/** The booking page of an insurance. Add-on insurance may be several plans, which stand side by side. */
export function insuranceBookingPage(
  { selectedProductSpec, selectedPrice, trackingSpec }: BookingPageRequest,
  { insurancePlans = [] }: Partial<OfferedInsurance>,
  customer: string,
): BookingPageResponse {
  const spec = selectedProductSpec.insuranceBookingPageSpec as InsuranceBookingPageSpec;
  // Empty unless add-on plans were selected. Its length later decides between MULTIPLE and SINGLE.
  const chosen = (spec.insuranceSpecSpeedy?.selectedPlan ?? []) as { id?: string | number }[];
  const describe = (id?: string | number) => {
    // An ID may be a string or a number, so both sides are compared as strings: '6101' finds the
    // plan 6101.
    const plan = insurancePlans.find(({ planId }) => String(planId) === String(id));
    // The fallbacks work one by one: a plan remembered without a logo keeps its own name and gets
    // the picture of lintas, while an unknown ID is shown as Travel Light.
    return {
      insurancePlanId: Number(id),
      productName: 'Insurance',
      providerLogo: plan?.imageLogo ?? '/host/pictures/insurers/lintas.svg',
      planName: plan?.planName ?? 'Travel Light',
      planSubtitle: 'Insured from the day that you choose',
      planDescription: 'The certificate comes by e-mail',
    };
  };
  // The plan of the spec itself is described at the top, and the selected add-ons are listed
  // inside it. The total is the price sent with the request and isn't summed up from the plans.
  const information: InsuranceProductInformation = {
    cardDisplayType: 'INSURANCE',
    totalPrice: selectedPrice?.selectedPrice,
    insuranceBookingProductInformation: {
      ...describe(spec.insurancePlanId),
      productType: spec.productType,
      insuranceBookingPageSpec: spec,
      productInformationList: chosen.map(({ id }) => ({
        ...describe(id),
        productIcon: product('insurance'),
        buttonTitle: 'See details',
      })),
    },
  };
  // Without a flight in the spec, one adult and no child are insured.
  const { numAdult = 1, numChildren = 0 } = spec.insuranceSpecFlight ?? {};
  // Number keeps the sum below a sum, even if the counts arrive as text: '2' and '1' make 3, not
  // 21.
  const adults = Number(numAdult);
  const children = Number(numChildren);
  const listCards = (count: number, label: string) =>
    Array.from({ length: count }, (_, index) => {
      // Two adults and a child become Adult 1, Adult 2 and Child 1, as each list counts from 1.
      // Somebody insured alone needs no number.
      const name = adults + children > 1 ? `${label} ${index + 1}` : 'Insured person';
      return { label: name, dialogTitle: name, required: true };
    });
  // The counts of the forms and the lengths of the card lists come from the same two numbers, so
  // that each person has a card. Both price rows, DEFAULT and TOTAL, show the one selected price.
  return {
    status: { code: 'OK' },
    trackingSpec: { searchId: trackingSpec?.searchId },
    generalResponse: {
      productDisplayType: chosen.length > 0 ? 'MULTIPLE' : 'SINGLE',
      pricingDisplays: ['DEFAULT', 'TOTAL'].map((group) => ({
        group,
        label: group === 'TOTAL' ? 'Total' : 'Insurance',
        amount: { currencyValue: selectedPrice?.selectedPrice },
      })),
    },
    cardDisplay: { productInformations: [information] },
    productAddOnsDisplay: insuranceAddOns(spec, customer),
    contactDisplay: {
      namePreference: 'insurance',
      form: personForms.insuranceContact,
      displaySpec: {
        title: { label: 'Contact', required: true },
        display: { label: 'Who can we reach?', dialogTitle: 'Contact', required: true },
      },
    },
    travelerDetails: {
      travelerFormSpec: {
        adultCount: adults,
        childCount: children,
        infantCount: 0,
        adultForm: personForms.insured,
        childForm: personForms.insuredChild,
      },
      travelerDisplaySpec: {
        title: { label: 'Insured', required: true },
        adultTravelerDisplayData: listCards(adults, 'Adult'),
        childTravelerDisplayData: listCards(children, 'Child'),
      },
    },
  };
}
