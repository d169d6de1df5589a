/*
 * Answers with the fixed limits and texts for annual travel cover, the latest departure counted
 * from today.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { AnnualTripForm } from '@/insurance/travel/travelForms';

export default sample<{ answer: AnnualTripForm }>(() => ({
  maxDepartureDate: dayAsRecord(90),
  maxNumOfInsured: 6,
  coverageCardTitle: 'All over the world',
  coverageCardDescription: 'As many trips as you like within a year, each of up to 90 days.',
}));
