import { getPlanListRequest } from './getPlanListRequest';

test.each([
  [undefined, null],
  ['x', null],
  ['', 0],
  ['42', 42],
])('the item %p of a booking is sent as %p', (bookingItemID, insuranceBookingItem) => {
  expect(getPlanListRequest({ bookingItemID }).insuranceSpecSpeedy).toMatchObject({
    insuranceBookingItem,
    coverageDate: null,
  });
});
