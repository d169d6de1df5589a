/*
 * Answers with a cheapest price for each requested destination that the table knows, in the order
 * of the request. The requested currency is attached to the amount as it is, without conversion.
 */
import { sample } from '@host/sample';
import type { CheapestFlightRequest, CheapestFlightResponse } from '@/mono/explore/geoDiscoveryApi';

interface CheapestFlights {
  data: CheapestFlightRequest & { currency: string };
  answer: CheapestFlightResponse;
}

const destinations: Record<string, [name: string, price: number]> = {
  TYO: ['Tokyo', 6_214_500],
  OSA: ['Osaka', 5_980_000],
  SPK: ['Sapporo', 8_105_900],
  DPS: ['Bali / Denpasar', 812_300],
};

export default sample<CheapestFlights>(({ data: { destinationCodeList, currency } }) => ({
  destinationList: destinationCodeList.flatMap((code) => {
    const [name, amount] = destinations[code] ?? [];
    // flatMap drops an empty array, so an unknown code leaves no gap: TYO and XXX give one entry.
    if (!name || amount === undefined) return [];
    return {
      destinationCode: code,
      destinationShortName: name,
      cheapestPrice: { currencyValue: { amount, currency } },
    };
  }),
}));
