/*
 * Returns the same suggested travelers to everybody, whatever the request or the customer.
 */
import { sample } from '@host/sample';
import type { TravelerPickerResponse } from '@/booking-form/bookingRecords';
import { suggestedTravelers } from '../../../suggestedTravelers';

export default sample<{ answer: TravelerPickerResponse }>(() => ({
  travelerPickerAutoFill: suggestedTravelers,
}));
