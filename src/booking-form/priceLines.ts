import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { PricingDisplay } from '@/shared/store/bookingEntries';
import { PRICE_TYPE } from './bookingFormConstants';
import type { BookingDataType, BookingPageResponse, SelectedPriceSpec } from './bookingRecords';
import { getBookingPricingDisplays } from './bookingResponseSelector';

const isTotal = ({ group }: PricingDisplay) => group === PRICE_TYPE.TOTAL;

/** Fractions don't count. What is no number is 0. */
const wholeAmount = ({ amount }: PricingDisplay) =>
  Number.parseInt(String(amount?.currencyValue?.amount), 10) || 0;

interface PriceLines {
  /** All that is added up: the server's lines, then those of the add-ons. */
  rows: PricingDisplay[];
  /** The server names the total and its currency, but the sum is that of the rows. */
  total: { label: string; currencyValue: Required<CurrencyValue> & { amount: number } };
}

/** The price as the page shows it and as it is booked. */
export function getPriceLines(response: BookingPageResponse, data: BookingDataType): PriceLines {
  const lines = [
    ...(getBookingPricingDisplays(response) ?? []),
    ...Object.values(data.bookingPrice).filter((line) => line !== undefined),
  ];
  const rows = lines.filter((line) => !isTotal(line));
  const total = lines.find(isTotal);
  return {
    rows,
    total: {
      label: total?.label ?? '',
      currencyValue: {
        currency: total?.amount?.currencyValue?.currency ?? '',
        amount: rows.reduce((sum, row) => sum + wholeAmount(row), 0),
      },
    },
  };
}

export const toSelectedPrice = ({ total }: PriceLines): SelectedPriceSpec => ({
  selectedPrice: { ...total.currencyValue, nullOrEmpty: false },
});
