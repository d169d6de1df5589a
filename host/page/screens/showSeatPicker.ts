/*
 * Composes the launch properties of the seat picker, most of them as JSON texts, and runs it in
 * the bare screen without a header of the application. Properties from the caller are spread last
 * and replace these.
 */
import type { SeatPickerLaunchProps } from '@/booking-form/seat-picker/seatPickerRecords';
import type { AppScreen } from './AppScreen';

type Hold = { seatHoldExpiration?: number };

/** What is special about an event, by its key, which host/seatChart.ts knows too. */
const holds: Record<string, Hold> = {
  'batik-gala': {},
  'late-chart': {},
  'sold-out': {},
  'short-hold': { seatHoldExpiration: 20_000 },
};

/**
 * The total is the price of one ticket times their number: two adults at 350,000 make 700,000.
 */
const ticket = (identifier: string, number: number, amount: number) => ({
  identifier,
  number,
  totalPrice: { numOfDecimalPoint: 0, currencyValue: { currency: 'IDR', amount: number * amount } },
});

/** Opens the seats as the application does once a customer has chosen an event, a day and tickets. */
export function showSeatPicker({ element, props, run }: AppScreen): number {
  // `event` picks the entry of `holds` and isn't passed on to the root; an unknown key adds
  // nothing to the specification.
  const { event = 'batik-gala', ...given } = props as { event?: string };
  const date = new Date();
  // A day past the month's end rolls over: 25 January becomes 14 February.
  date.setDate(date.getDate() + 20);
  const launch: Omit<SeatPickerLaunchProps, 'rootTag'> = {
    experienceSeatMapSpec: JSON.stringify({
      eventKey: event,
      publicKey: '5f0c1b7e-stand-in',
      availableCategories: ['Stalls', 'Balcony'],
      ...holds[event],
    }),
    experienceBookingSpec: JSON.stringify({
      selectedDate: {
        day: date.getDate(),
        month: date.getMonth() + 1,
        year: date.getFullYear(),
      },
      selectedTimeSlot: { id: 'evening', label: '19:00' },
      experienceBookingTicketEntranceType: [
        ticket('Adult', 2, 350_000),
        ticket('Child', 1, 175_000),
      ],
    }),
    productInfo: JSON.stringify({ id: '2001744803', name: 'Batik Gala at Taman Ismail Marzuki' }),
    locale: `${document.documentElement.lang}_ID`,
    totalLoyaltyPoint: 875,
  };
  return run('EVENT', { ...launch, ...given }, element);
}
