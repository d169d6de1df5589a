import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import {
  type AirportAutocompleteResult,
  type AirportOrArea,
  useAirportSearch,
} from '@/insurance/shared/searchAirports';
import { R, ZNKText, ZNKTextInputHeader, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { QueryPage } from '@/shared/queries/QueryPage';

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
export function InputHeaderList({ onItemPress, onClose }: InputHeaderListProps) {
  const [text, setText] = useState('');
  const search = useAirportSearch(text);
  return (
    <>
      <View style={styles.statusBar} />
      <ZNKTextInputHeader
        smartKey="ins_input_header"
        placeholder={getText('ins_search_placeholder')}
        closeText={getText('ins_close')}
        value={text}
        onChangeText={setText}
        autoFocus
        onClose={onClose}
      />
      <View style={styles.body}>
        <QueryPage queries={[search]}>
          {(found) => <AirportList airports={listAirports(found)} onItemPress={onItemPress} />}
        </QueryPage>
      </View>
    </>
  );
}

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
      <ZNKTouchableWrapper smartKey="ins_input_header_list_item" onPress={() => onItemPress(item)}>
        <View style={styles.row}>
          <ZNKText>{getAirportName(item)}</ZNKText>
          <ZNKText variant="ui-small" ink="secondary">
            {`${item.airportDisplay.location}, ${item.airportDisplay.country}`}
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
    )}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    initialNumToRender={ROWS_AT_ONCE}
    maxToRenderPerBatch={ROWS_AT_ONCE}
    ListEmptyComponent={
      <ZNKText variant="ui-small" ink="secondary" style={styles.empty}>
        {getText('ins_form_select_option_empty_data')}
      </ZNKText>
    }
    ListFooterComponent={<View style={{ height: ZNKUtil.getBottomInsetHeight() }} />}
  />
);

const { border, color, spacing } = R;

const styles = StyleSheet.create({
  statusBar: { height: ZNKUtil.getStatusBarHeight(), backgroundColor: color.brandKarvelBlue },
  body: { flex: 1 },
  row: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderBottomWidth: border.width.thin,
    borderBottomColor: color.uiLightNeutral,
  },
  empty: { padding: spacing.m, textAlign: 'center' },
});
