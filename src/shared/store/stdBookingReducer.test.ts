import {
  resetBookingData,
  setBookingChildTraveler,
  setBookingContact,
  setBookingPrice,
} from './bookingActions';
import { stdBookingReducer } from './stdBookingReducer';

test('keeps each traveller in a slot of its own and forgets all on reset', () => {
  const budi = { travelerForm: { 'name.first': 'Budi' } };
  const empty = stdBookingReducer();
  const filled = [
    setBookingChildTraveler(2, budi),
    setBookingContact(budi),
    setBookingPrice('INSURANCE', { label: 'Travel insurance' }),
    setBookingPrice('VISA', { label: 'Visa' }),
    setBookingPrice('INSURANCE', { label: 'Full cover' }),
  ].reduce(stdBookingReducer, empty);

  expect(filled.bookingTraveler.childFormData).toHaveLength(3);
  expect(filled.bookingTraveler.childFormData[2]).toBe(budi);
  expect(filled.bookingPrice).toEqual({
    INSURANCE: { label: 'Full cover' },
    VISA: { label: 'Visa' },
  });
  expect(empty.bookingTraveler.childFormData).toHaveLength(0);
  expect(stdBookingReducer(filled, { type: 'VELTROS/SKIPME' })).toBe(filled);
  expect(stdBookingReducer(filled, resetBookingData())).toEqual(empty);
});
