/*
 * Answers with the limits and help texts of the flight delay search. The first departure allowed
 * is `dayAsRecord(1)`, which fits the advice to buy at least a day before; change the two
 * together.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { FlightDelayForm } from '@/insurance/flight-delay/flightDelaySearch';

export default sample<{ answer: FlightDelayForm }>(() => ({
  productType: 'FLIGHT',
  productSubType: 'FLIGHT_DELAY',
  flightCodeDescription: 'You find it on your ticket, such as GA-123.',
  minDepartureDate: dayAsRecord(1),
  maxDepartureDate: dayAsRecord(60),
  departureDateDescription: 'At the airport of departure',
  travelerDescription: 'Infants are insured with their parents.',
  searchFormInformation:
    'You are paid once your flight leaves two hours late. Buy the insurance at least a day before.',
}));
