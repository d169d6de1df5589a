import { dayInWords, sample } from '@host/sample';
import type { MyClaims } from '@/insurance/my-insurance/claims/fetchMyClaim';

/** Two are under way, and one was decided some days ago. */
export default sample<{ answer: MyClaims }>(({ customer }) => ({
  claims:
    customer === 'not-insured'
      ? []
      : [
          {
            id: 440127,
            productIcon: '/host/pictures/products/flight.svg',
            productName: 'Travel Full',
            benefitName: 'Luggage that came late',
            status: { text: 'in review', type: 'INFO_SUBTLE' },
            claimPerson: 'Sari Wulandari, Budi Santoso',
            submissionTime: dayInWords(-2),
            isClickable: true,
          },
          {
            id: 440093,
            productIcon: '/host/pictures/products/car-rental.svg',
            productName: 'Full Cover',
            benefitName: 'Repairs in any workshop',
            status: { text: 'being sent', type: 'NEUTRAL_SUBTLE' },
            claimPerson: 'Budi Santoso',
            submissionTime: dayInWords(0),
            isClickable: false,
          },
          {
            id: 439865,
            productIcon: '/host/pictures/products/hotel.svg',
            productName: 'Stay Plus',
            benefitName: 'A cancelled stay',
            status: { text: 'approved', type: 'POSITIVE_SUBTLE' },
            claimPerson: 'Sari Wulandari',
            submissionTime: dayInWords(-9),
            isClickable: true,
          },
        ],
}));
