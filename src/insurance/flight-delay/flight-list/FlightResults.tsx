import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { type Airline, AirlineFilter } from './AirlineFilter';
import { FlightDelayFlightItem } from './FlightDelayFlightItem';
import { FlightSortTray } from './FlightSortTray';
import type { FlightStatusItem } from './flightStatus';
import { type FlightSort, sortFlights } from './sortFlights';

interface FlightResultsProps {
  flights: FlightStatusItem[];
  /** Must stay the same function. */
  onFlightClick: (flight: FlightStatusItem) => void;
}

/** The flights that were found, which can be sorted, and narrowed down to some airlines. */
export function FlightResults({ flights, onFlightClick }: FlightResultsProps) {
  const [shown, setShown] = useState(flights);
  const [sort, setSort] = useState<FlightSort>();
  const [chosen, setChosen] = useState<string[]>([]);
  const airlines = useMemo(() => listAirlines(flights), [flights]);

  const toggleAirline = (code: string) => {
    const codes = chosen.includes(code)
      ? chosen.filter((other) => other !== code)
      : [...chosen, code];
    const ofChosen = airlines
      .filter((airline) => codes.includes(airline.code))
      .flatMap((airline) => flights.filter(({ airlineCode }) => airlineCode === airline.code));
    setChosen(codes);
    setShown(sortFlights(codes.length > 0 ? ofChosen : flights, sort));
  };

  return (
    <View style={styles.page}>
      <View style={styles.banner}>
        <ZNKText variant="ui-tiny" ink="white" style={styles.count}>
          {`${shown.length} ${getText('ins_flight_delay_search_result_flight_found')}`}
        </ZNKText>
      </View>
      <FlatList
        data={shown}
        keyExtractor={getKey}
        renderItem={({ item }) => (
          <FlightDelayFlightItem item={item} onFlightClick={onFlightClick} />
        )}
        contentContainerStyle={styles.list}
      />
      <View style={[styles.footer, { paddingBottom: spacing.s + ZNKUtil.getBottomInsetHeight() }]}>
        <View style={styles.button}>
          <FlightSortTray
            value={sort}
            onChange={setSort}
            onApply={() => setShown(sortFlights(shown, sort))}
            Icon={sort && Badge}
          />
        </View>
        <View style={styles.button}>
          <AirlineFilter
            airlines={airlines}
            chosen={chosen}
            onToggle={toggleAirline}
            Icon={chosen.length > 0 ? Badge : undefined}
          />
        </View>
      </View>
    </View>
  );
}

/** Every airline once, in the order of its first flight. */
function listAirlines(flights: FlightStatusItem[]): Airline[] {
  const airlines = new Map<string, Airline>();
  for (const { airlineCode: code, airlineName: label = code } of flights) {
    if (!airlines.has(code)) airlines.set(code, { code, label });
  }
  return [...airlines.values()];
}

/** A flight of several legs has one code for all of them. */
const getKey = ({
  flightCode,
  departureAirport,
  arrivalAirport,
  departureTime,
}: FlightStatusItem) =>
  [flightCode, departureAirport, arrivalAirport, departureTime?.hour, departureTime?.minute].join();

/** Tells that a choice is in force. */
const Badge = () => (
  <View style={styles.badge}>
    <CheckIcon width={24} height={24} accentColor={color.uiLightPrimary} />
  </View>
);

const { border, color, spacing } = appResources;

const BADGE_SIZE = 24;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightStain },
  banner: { padding: spacing.xs, backgroundColor: color.uiBlueDark },
  count: { textAlign: 'center' },
  list: { paddingTop: spacing.s },
  footer: {
    flexDirection: 'row',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.s,
    borderTopWidth: border.width.thick,
    borderTopColor: color.uiLightNeutral,
    backgroundColor: color.uiLightPrimary,
  },
  button: { flex: 1 },
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: color.uiBluePrimary,
  },
});
