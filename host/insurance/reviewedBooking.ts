/*
 * Supplies what a review before payment shows: the flight's insurances, the insured people and the
 * contact in one record, and the price lines with the unpaid sum in another. Dates and records are
 * built at each call, while the price lines are a shared constant that getInvoice turns into
 * texts.
 */
import type { InvoiceRendering, ReviewData } from '@/insurance/pre-issuance/reviewRecords';
import { dayInWords } from '../sample';

/** Two insurances for a flight, before they are issued. */
export const getReviewedBooking = (): ReviewData => ({
  startDate: dayInWords(9),
  endDate: dayInWords(16),
  bookingTitle: 'Jakarta (CGK) – Tokyo (HND), return',
  showYourBooking: true,
  insuranceList: [
    {
      productIcon: '/host/pictures/products/flight.svg',
      productName: 'Travel Insurance',
      coverageInfo: { startDate: dayInWords(9), endDate: dayInWords(16) },
      planName: 'Travel Full',
      providerLogo: '/host/pictures/insurers/lintas.svg',
    },
    {
      productIcon: '/host/pictures/benefits/clock.svg',
      productName: 'Flight Delay Insurance',
      planName: 'Delay Plus',
      providerLogo: '/host/pictures/insurers/zidov.svg',
    },
  ],
  insuranceInsuredPersonList: [
    { personTitle: 'MRS', personName: 'Sari Wulandari', personType: 'ADULT' },
    { personTitle: 'MR', personName: 'Bima Wulandari', personType: 'CHILD' },
  ],
  insuranceBookingContact: {
    contactTitle: 'MRS',
    contactName: 'Sari Wulandari',
    contactPhone: '+62 812 5550 0142',
    contactEmail: 'sari.wulandari@example.com',
  },
});

/**
 * Plain numbers, unlike the texts that getInvoice returns for them.
 */
export const orderEntries = [
  { title: 'Travel Full, 2 travelers', amount: 486_000 },
  { title: 'Delay Plus, 2 travelers', amount: 90_000 },
];

/**
 * The Indonesian locale groups thousands with dots, so 486_000 becomes Rp 486.000.
 */
const rupiah = (amount: number) => `Rp ${amount.toLocaleString('id')}`;

/**
 * The unpaid sum is written out, not added up: 486_000 + 90_000 = 576_000. A change to
 * orderEntries has to be made here too.
 */
export const getInvoice = (): InvoiceRendering => ({
  orderEntries: orderEntries.map(({ title, amount }) => ({ title, price: rupiah(amount) })),
  unpaid: rupiah(576_000),
});
