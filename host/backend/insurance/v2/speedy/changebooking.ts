/*
 * Answers with the two trips between which the customer can change. The same booking IDs, titles
 * and days, 9 and 21, are written in plans.ts, so an edit here has to be made there too.
 */
import { dayInWords, sample } from '@host/sample';
import type { SpeedyChangeBookingResponse } from '@/insurance/shared/speedyAnswers';

export default sample<{ answer: SpeedyChangeBookingResponse }>(() => ({
  title: 'Which trip shall be insured?',
  bookingList: [
    {
      agentBookingId: '1180420422',
      title: 'Gambir (GMR) → Bandung (BD)',
      description: ['Booking ID 1180420422', dayInWords(9)],
    },
    {
      agentBookingId: '1180420688',
      title: 'Yogyakarta (YK) → Surabaya Gubeng (SGU)',
      description: ['Booking ID 1180420688', dayInWords(21)],
    },
  ],
}));
