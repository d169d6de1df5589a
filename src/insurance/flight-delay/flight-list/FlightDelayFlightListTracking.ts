import { demandDate, getAdjustDates, getSegmentDate } from '@/insurance/shared/funnel/funnelFields';
import { InsuranceTracking, type OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import { PAGE_TOKEN, PRODUCT_TYPE } from '@/insurance/shared/insuranceAdjustConstants';
import { PAGE_NAME as FUNNEL_EVENT } from '@/insurance/shared/insuranceFunnelEvents';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { ACTION_CATEGORY, PAGE_NAME } from '@/insurance/shared/insuranceTrackingNames';
import type { FlightStatusItem } from './flightStatus';
import { getDeparture } from './sortFlights';

export class FlightDelayFlightListTracking extends InsuranceTracking {
  pageName = PAGE_NAME.FLIGHT_DELAY_FLIGHT_LIST_PAGE;

  trackFlightCardClick = this.sender((flight: FlightStatusItem) =>
    this.trackClick(ACTION_CATEGORY.FLIGHT_CARD, {
      actionValue: getDeparture(flight),
      actionLabel: `${flight.airlineCode}:${flight.departureAirport}-${flight.arrivalAirport}`,
    }),
  );

  trackSegmentAdjustVisit = this.sender((screen: OpenedScreen, flights: FlightStatusItem[]) => {
    const { insuranceSpecFlight } = screen.getParam<InsuranceProductSpec>('insuranceProductSpec');
    const search = insuranceSpecFlight ?? {};
    const flightCode = screen.getParam<string | undefined>('flightCode');
    const departure = demandDate(search.departureDate);
    const { originCountry, destinationCountry, numAdult = 0, numChildren = 0 } = search;
    const hasFlightCode = Boolean(flightCode);
    const event = FUNNEL_EVENT.FLIGHT_DELAY_INSURANCE_SEARCHED;
    this.trackSegment({
      payload: {
        event,
        have_flight_code: hasFlightCode,
        ...getSegmentDate('departing_departure_time', departure),
        flight_code: flights.map((flight) => flight.flightCode),
        origin_country: originCountry,
        destination_country: destinationCountry,
        num_of_adults: numAdult,
        num_of_children: numChildren,
        num_of_people: Number(numAdult) + Number(numChildren),
      },
    });
    return this.trackAdjust({
      payload: {
        dm_event_name: event,
        dm_product_type: PRODUCT_TYPE.FLIGHT_DELAY,
        dm_origin_city: originCountry,
        dm_destination_city: destinationCountry,
        ...getAdjustDates(departure),
        dm_pax: `${hasFlightCode}-${(flightCode ?? '').replaceAll('-', '')}`,
      },
      config: { trackingName: PAGE_TOKEN.FLIGHT_DELAY_INSURANCE_FLIGHT_SEARCHED },
    });
  });
}
