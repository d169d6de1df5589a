/*
 * Answers with the add-on insurance for a booking. The customer decides how many plans are
 * offered, or whether the booking is refused as expired. What is offered is also written to
 * memory.insurancePlans, where detail.ts later looks up the name of a plan. The request comes back
 * as the spec for the booking page, with a header that depends on whether there is a booking as
 * context.
 */
import { dayFromToday, dayInWords, sample } from '@host/sample';
import type {
  SpeedyPlan,
  SpeedyPlanListRequest,
  SpeedyPlanListResponse,
} from '@/insurance/shared/speedyAnswers';
import type { OfferedInsurance } from '../../../trip/insuranceBookingPage';

interface Plans {
  data: SpeedyPlanListRequest;
  answer: SpeedyPlanListResponse;
}

/**
 * Takes whole rupiah, not thousands as money in HEALTH.ts does.
 */
const rupiah = (amount: number) => ({ currencyValue: { amount, currency: 'IDR' } });
const picture = (path: string) => `/host/pictures/${path}.svg`;
const labels = {
  addActionLabel: 'Add',
  removeActionLabel: 'Remove',
  readDetailsLabel: 'Read details',
};

/**
 * The order counts, because a customer with one add-on gets the first plan alone. The titles count
 * too: detail.ts adds the benefits for luggage to a plan whose name starts with Luggage.
 */
const plans: SpeedyPlan[] = [
  {
    ...labels,
    spec: { id: 6101, specId: 'trip-2', productId: 'TRIP', bundleId: null },
    planTitle: 'Trip Care',
    productName: 'Travel insurance',
    cardDescription: 'For both travelers, from door to door',
    benefits: [
      'Up to Rp 100.000.000 for doctors and hospital',
      'Rp 250.000 for every 4 hours of delay',
      'The price of your ticket when you fall ill',
      'The journey home',
      'Help on the phone, day and night',
    ],
    unitType: '/person',
    numOfUnit: 2,
    productIcon: picture('benefits/medical'),
    price: rupiah(35_000),
    basePrice: rupiah(49_000),
    badge: { icon: picture('benefits/people'), label: 'Most chosen', color: '#FFE8B3' },
  },
  {
    ...labels,
    spec: { id: 6102, specId: 'luggage-1', productId: 'LUGGAGE' },
    planTitle: 'Luggage Guard',
    productName: 'Luggage insurance',
    benefits: ['Up to Rp 5.000.000 for what is lost', 'Rp 500.000 when it comes late'],
    unitType: '/trip',
    numOfUnit: 1,
    productIcon: picture('benefits/luggage'),
    price: rupiah(18_500),
    basePrice: rupiah(0),
  },
  {
    ...labels,
    spec: { id: 6103, specId: 'home-1', productId: 'HOME' },
    planTitle: 'Home Alone',
    productName: 'Home insurance',
    cardDescription: 'While you are away',
    benefits: ['Fire, flood and burglary'],
    unitType: '/trip',
    numOfUnit: 1,
    price: rupiah(27_000),
  },
];

/**
 * Needs a date written as year, month and day with dashes: 2027-03-05 gives year 2027, month 3 and
 * day 5. Number drops the leading zeros.
 */
const day = (days: number) => {
  const [year, month, date] = dayFromToday(days).split('-').map(Number);
  return { year, month, day: date };
};

/**
 * How many plans a customer is offered. For one who isn't listed the count is undefined, and
 * slice(0, undefined) keeps the whole list.
 */
const counts: Record<string, number | undefined> = {
  'one-add-on': 1,
  'refused-add-on': 1,
  'no-add-on': 0,
};

export default sample<Plans, OfferedInsurance>(({ data, customer, memory }) => {
  // Only this one booking has expired, so the customer can go on with the other trip of
  // changebooking.ts. The return comes before memory is written, so plans offered earlier stay
  // remembered.
  if (customer === 'expired-booking' && data.agentBookingId === '1180420422') {
    return {
      responseStatus: {
        status: 'EXPIRED_BOOKING',
        errorType: 'InsuranceSpeedyError_ExpiredBooking',
        errorTitle: 'This trip has begun',
        errorMessage: 'Insurance can be added until the day before. Is there another trip?',
      },
    };
  }
  const offered = plans.slice(0, counts[customer]);
  // detail.ts compares planId with ===, so the ID is stored as a number, 6101 for Trip Care. The
  // list is replaced each time, even by an empty one, so a plan that is no longer offered isn't
  // found.
  memory.insurancePlans = offered.map(({ spec, planTitle }) => ({
    planId: Number(spec.id),
    planName: planTitle,
  }));
  const { agentBookingId, insuranceSpecSpeedy, productType, bookingType } = data;
  // generalSpecId stands after the spread and so wins over one from the request, while the rest of
  // that spec is kept. With context, booking 1180420688 shows the trip on day 21, and other IDs
  // the one on day 9. Without context, cover may start from day 1 to day 60, and day 2 is filled
  // in.
  return {
    responseStatus:
      offered.length > 0
        ? { status: 'OK' }
        : {
            status: 'NO_PLAN',
            errorTitle: 'Nothing to add',
            errorMessage: 'For this trip there is no insurance.',
          },
    plans: offered,
    searchId: 'speedy-20270301',
    InsuranceBookingPageSpec: {
      productType: productType as 'HOTEL',
      bookingType,
      agentBookingId,
      insuranceSpecSpeedy: { ...insuranceSpecSpeedy, generalSpecId: 'speedy-1' },
      insuranceSpecHotel: null,
    },
    ...(bookingType === 'ADDON_WITHOUT_CONTEXT'
      ? {
          headerWithoutContext: {
            label: 'Insured from',
            defaultCoverageDate: day(2),
            minCoverageDate: day(1),
            maxCoverageDate: day(60),
          },
        }
      : {
          headerWithContext: {
            title:
              agentBookingId === '1180420688'
                ? 'Yogyakarta (YK) → Surabaya Gubeng (SGU)'
                : 'Gambir (GMR) → Bandung (BD)',
            subtitle: dayInWords(agentBookingId === '1180420688' ? 21 : 9),
            description: '2 travelers',
            changeLabel: 'Change',
            productIcon: picture('products/train'),
          },
          bookingContact: {
            title: 'MRS',
            fullName: 'Dewi Lestari',
            phoneNumber: '81255500123',
            countryCode: '+62',
            emailAddress: 'dewi.lestari@example.com',
          },
          receiptInfo: 'The policy goes to dewi.lestari@example.com',
        }),
  };
});
