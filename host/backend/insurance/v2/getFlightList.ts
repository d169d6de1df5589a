/*
 * Finds flights for a day, either by route or by flight code. A route search puts the whole
 * timetable on the airports asked for, while a code search picks matching rows and places them on
 * CGK to DPS. Both hand the rows to fly, which works out arrival, duration and countries. The code
 * GA-123 is handled apart and gives several legs.
 */
import { sample } from '@host/sample';
import type {
  FlightStatusItem,
  FlightStatusList,
} from '@/insurance/flight-delay/flight-list/flightStatus';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import { places } from '../../discovery_fpr/places';

interface GetFlightList {
  data: {
    flightDate: YearMonthDay;
    searchByRoute: boolean;
    originAirport?: string;
    destinationAirport?: string;
    flightCode?: string;
  };
  answer: FlightStatusList;
}

const logo = (name: string) => `/host/pictures/airlines/${name}.svg`;

const airlines = [
  { airlineCode: 'GA', airlineName: 'Garuda Indonesia', airlineLogo: logo('garuda') },
  { airlineCode: 'QG', airlineName: 'Citilink', airlineLogo: logo('citilink') },
  { airlineCode: 'ID', airlineName: 'Batik Air', airlineLogo: logo('batik') },
];

/** Which airline flies with which number, when, and for how many minutes. */
const timetable = [
  { airline: 0, number: 402, hour: 7, minute: 5, duration: 115 },
  { airline: 1, number: 690, hour: 9, minute: 40, duration: 110 },
  { airline: 0, number: 408, hour: 13, minute: 15, duration: 115 },
  { airline: 2, number: 6506, hour: 13, minute: 15, duration: 120 },
  { airline: 1, number: 694, hour: 23, minute: 30, duration: 105 },
];

/**
 * The airline in a row is a position in the airlines list, so reordering that list would give
 * flights to other carriers.
 */
type Departure = (typeof timetable)[number];

/**
 * Turns the code of a city into its airport: when the place has an area location, the first place
 * whose airport location has the same name is returned. Other places come back as they are, and an
 * unknown code gives undefined.
 */
const findAirport = (code?: string) => {
  const place = places.find((other) => other.code === code);
  const city = place?.areaDisplay?.location;
  return city ? places.find(({ airportDisplay }) => airportDisplay?.location === city) : place;
};

function fly(date: YearMonthDay, from: string, to: string, departure: Departure): FlightStatusItem {
  const { airline, number, hour, minute, duration } = departure;
  // Date counts months from 0, hence the minus one here and the plus one on the way back. Minutes
  // beyond 59 roll over by themselves: 23:30 plus 105 minutes is 01:15 on the next day, so
  // arrivalDate can differ from departureDate.
  const arrival = new Date(date.year, date.month - 1, date.day, hour, minute + duration);
  const { airlineCode, ...rest } = airlines[airline];
  return {
    airlineCode,
    ...rest,
    flightCode: `${airlineCode}-${number}`,
    departureAirport: from,
    arrivalAirport: to,
    departureCountry: findAirport(from)?.airportDisplay?.country ?? '',
    arrivalCountry: findAirport(to)?.airportDisplay?.country ?? '',
    departureDate: date,
    departureTime: { hour, minute },
    arrivalDate: {
      year: arrival.getFullYear(),
      month: arrival.getMonth() + 1,
      day: arrival.getDate(),
    },
    arrivalTime: { hour: arrival.getHours(), minute: arrival.getMinutes() },
    flightDuration: `${Math.floor(duration / 60)}h ${duration % 60}m`,
  };
}

/** As an airline announces a flight that it has yet to plan. */
const untimed = ({
  airlineName,
  airlineLogo,
  departureTime,
  arrivalTime,
  ...flight
}: FlightStatusItem): FlightStatusItem => flight;

/** GA-123 flies to Bali and on to Labuan Bajo, from where two flights have no times yet. From Halim nobody flies. */
export default sample<GetFlightList>(({ data }) => {
  const { flightDate, searchByRoute, flightCode } = data;
  if (searchByRoute) {
    // Codes are resolved before they are compared, so a city and its own airport count as the same
    // place and give an empty list.
    const from = findAirport(data.originAirport)?.code ?? '';
    const to = findAirport(data.destinationAirport)?.code ?? '';
    const isServed = from !== to && ![from, to].includes('HLP');
    return {
      flightStatusList: isServed
        ? timetable.map((departure) => fly(flightDate, from, to, departure))
        : [],
    };
  }
  // Must come before the timetable search, as no row there has number 123.
  if (flightCode === 'GA-123') {
    // The later legs reuse this number, so all four share the code GA-123. The first lands at
    // 09:00 and the second leaves at 10:20, landing at 11:30.
    const toBali = { airline: 0, number: 123, hour: 7, minute: 5, duration: 115 };
    return {
      flightStatusList: [
        fly(flightDate, 'CGK', 'DPS', toBali),
        fly(flightDate, 'DPS', 'LBJ', { ...toBali, hour: 10, minute: 20, duration: 70 }),
        untimed(fly(flightDate, 'LBJ', 'MOF', toBali)),
        untimed(fly(flightDate, 'LBJ', 'ENE', toBali)),
      ],
    };
  }
  // The code needs its hyphen and capitals: 'GA-402' matches the first row, 'GA402' none, which
  // gives an empty list.
  const found = timetable.filter(
    ({ airline, number }) => `${airlines[airline].airlineCode}-${number}` === flightCode,
  );
  return { flightStatusList: found.map((departure) => fly(flightDate, 'CGK', 'DPS', departure)) };
});
