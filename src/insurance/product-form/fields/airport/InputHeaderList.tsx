import { FlatList, View } from 'react-native';
import { AirportRow, AirportSearch, NoAirports } from '@/insurance/shared/AirportSearch';
import type { AirportAutocompleteResult, AirportOrArea } from '@/insurance/shared/searchAirports';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';

export type Airport = AirportOrArea & Required<Pick<AirportOrArea, 'airportDisplay'>>;

const isAirport = (place: AirportOrArea): place is Airport => Boolean(place.airportDisplay);

export const getAirportName = ({ airportDisplay: { name, code } }: Airport) => `${name} (${code})`;

/** Without the areas, which the answer has no place for. */
const listAirports = (found: AirportAutocompleteResult): Airport[] =>
  [
    found.frequentAirportOrArea ?? [],
    found.popularAirportOrArea ?? [],
    found.recommendationAirportOrArea ?? [],
  ]
    .flat()
    .filter(isAirport);

interface InputHeaderListProps {
  onItemPress: (airport: Airport) => void;
  onClose: () => void;
}

/** Airports below a search field, as the content of a full-screen modal. */
export const InputHeaderList = ({ onItemPress, onClose }: InputHeaderListProps) => (
  <AirportSearch
    placeholder={getText('ins_search_placeholder')}
    closeText={getText('ins_close')}
    onClose={onClose}
  >
    {(found) => <AirportList airports={listAirports(found)} onItemPress={onItemPress} />}
  </AirportSearch>
);

const ROWS_AT_ONCE = 50;

interface AirportListProps extends Pick<InputHeaderListProps, 'onItemPress'> {
  airports: Airport[];
}

const AirportList = ({ airports, onItemPress }: AirportListProps) => (
  <FlatList
    data={airports}
    // One that was searched before may be popular too.
    keyExtractor={({ code }, index) => `${code} ${index}`}
    renderItem={({ item }) => (
      <AirportRow
        title={getAirportName(item)}
        subtitle={`${item.airportDisplay.location}, ${item.airportDisplay.country}`}
        onPress={() => onItemPress(item)}
      />
    )}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    initialNumToRender={ROWS_AT_ONCE}
    maxToRenderPerBatch={ROWS_AT_ONCE}
    ListEmptyComponent={NoAirports}
    ListFooterComponent={<View style={{ height: ZNKUtil.getBottomInsetHeight() }} />}
  />
);
