import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { TicketType } from './seatPickerRecords';

/** How many people the tickets are for, and what they cost together. */
export function sumUpTickets(tickets: TicketType[]): {
  numberOfPax: number;
  price: CurrencyValue;
} {
  const prices = tickets.flatMap(({ totalPrice }) => totalPrice?.currencyValue ?? []);
  return {
    numberOfPax: tickets.reduce((sum, { number }) => sum + (Number(number) || 0), 0),
    price: {
      amount: currencyValueFormatter.add(...prices).amount,
      currency: prices.at(-1)?.currency ?? 'IDR',
    },
  };
}
