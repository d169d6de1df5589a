import { getOpeningState } from './openingHours';

const museum = { openDay: 1, openTime: '9:00', closeTime: '17:30' };
const market = { openDay: 'MONDAY', openTime: '17:00', closeTime: '02:00' };
const lunch = { openDay: 'MONDAY', openTime: '11:30', closeTime: '14:00' };
const park = { openDay: 1, openTime: '00:00', closeTime: '23:59' };
/** 1 March 2027 is a Monday. */
const phone = (day: number, hour: number, minute = 0) => new Date(2027, 2, day, hour, minute, 30);

test.each`
  place               | now                 | isOpen   | hours
  ${[museum]}         | ${phone(1, 9)}      | ${true}  | ${'09:00 - 17:30'}
  ${[museum]}         | ${phone(1, 17, 30)} | ${true}  | ${'09:00 - 17:30'}
  ${[museum]}         | ${phone(1, 17, 31)} | ${false} | ${'09:00 - 17:30'}
  ${[museum]}         | ${phone(7, 12)}     | ${false} | ${undefined}
  ${[market]}         | ${phone(1, 1)}      | ${false} | ${'17:00 - 02:00'}
  ${[market]}         | ${phone(1, 23)}     | ${true}  | ${'17:00 - 02:00'}
  ${[market]}         | ${phone(2, 2)}      | ${true}  | ${'17:00 - 02:00'}
  ${[market]}         | ${phone(2, 2, 1)}   | ${false} | ${undefined}
  ${[market, lunch]}  | ${phone(1, 12)}     | ${true}  | ${'11:30 - 14:00'}
  ${[market, lunch]}  | ${phone(1, 15)}     | ${false} | ${'17:00 - 02:00'}
  ${[{ openDay: 1 }]} | ${phone(1, 12)}     | ${false} | ${undefined}
`('at $now a place with $place is open: $isOpen', ({ place, now, isOpen, hours }) => {
  expect(getOpeningState(place, now)).toEqual({ isOpen, hours, isAllDay: false });
});

test('a place goes by its own clock', () => {
  const now = new Date('2027-03-01T18:00:00Z');
  const at = (timeZone: string, openDay: number) =>
    getOpeningState([{ ...museum, openDay, openTime: '01:00', closeTime: '02:00', timeZone }], now);
  expect(at('+07:00', 2).isOpen).toBe(true);
  expect(at('-03:30', 1).isOpen).toBe(false);
  expect(getOpeningState([{ ...park, timeZone: '+07:00' }], now).isOpen).toBe(false);
  expect(getOpeningState([park], phone(1, 3))).toMatchObject({ isOpen: true, isAllDay: true });
});
