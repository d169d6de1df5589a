import { ACTIONS } from './bookingActions';
import { stdBookingReducer } from './stdBookingReducer';

test('keeps each traveller in a slot of its own and forgets all on reset', () => {
  const empty = stdBookingReducer();
  const third = stdBookingReducer(empty, {
    type: ACTIONS.SET_BOOKING_CHILD_TRAVELER,
    index: 2,
    spec: { firstName: 'Budi' },
  });
  const priced = stdBookingReducer(third, {
    type: ACTIONS.SET_BOOKING_PRICE,
    id: 'INSURANCE',
    price: { label: 'Travel insurance' },
  });

  expect(priced.bookingTraveler.childFormData).toHaveLength(3);
  expect(priced.bookingTraveler.childFormData[2]).toEqual({ firstName: 'Budi' });
  expect(priced.bookingPrice).toEqual({ INSURANCE: { label: 'Travel insurance' } });
  expect(empty.bookingTraveler.childFormData).toHaveLength(0);
  expect(stdBookingReducer(priced, { type: 'VELTROS/SKIPME' })).toBe(priced);
  expect(stdBookingReducer(priced, { type: ACTIONS.RESET_BOOKING_DATA })).toEqual(empty);
});
