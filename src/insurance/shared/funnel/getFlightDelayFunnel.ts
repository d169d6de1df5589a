import { PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import { CONTENT_ID } from '@/insurance/shared/insuranceFunnelEvents';
import type { ExactTime } from '@/insurance/shared/insuranceSpecs';
import { yearMonthDayHourMinuteToDate } from '@/shared/forms/bookingFormUtils';
import {
  type FunnelFields,
  getAdjustDates,
  getSegmentDate,
  joinPieces,
  PRODUCT_CONTENT,
} from './funnelFields';

interface InsuredFlight {
  departure: ExactTime;
  flightNo?: string;
  originCountry?: string | null;
  destinationCountry?: string | null;
  numAdult?: string | number;
  numChildren?: string | number;
}

export function getFlightDelayFunnel(
  flight: InsuredFlight,
  planId?: string | number,
  planName?: string,
): FunnelFields {
  const { originCountry, destinationCountry, flightNo } = flight;
  const departure = yearMonthDayHourMinuteToDate({ hour: 0, minute: 0, ...flight.departure });
  const adults = Number(flight.numAdult ?? 0);
  const children = Number(flight.numChildren ?? 0);
  const id = joinPieces('.', CONTENT_ID.FLIGHT_DELAY, planName, originCountry, destinationCountry);

  return {
    segment: {
      ...getSegmentDate('departing_departure_time', departure),
      flight_code: flightNo,
      origin_country: originCountry,
      destination_country: destinationCountry,
      insurance_id: planId,
      insurance_product_name: planName,
      num_of_adults: adults,
      num_of_children: children,
      num_of_people: adults + children,
      ...PRODUCT_CONTENT,
      fb_content_id: id,
    },
    adjust: {
      dm_product_type: PRODUCT_TYPE.FLIGHT_DELAY,
      dm_sub_product: planId,
      dm_content_id: id,
      dm_origin_city: originCountry,
      dm_destination_city: destinationCountry,
      ...getAdjustDates(departure),
      dm_pax: `${Boolean(flightNo)}-${(flightNo ?? '').replaceAll('-', '')}`,
    },
  };
}
