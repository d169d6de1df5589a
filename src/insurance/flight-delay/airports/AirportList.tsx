import { SectionList, StyleSheet, View } from 'react-native';
import { AirportRow, NoAirports } from '@/insurance/shared/AirportSearch';
import type { AirportAutocompleteResult, AirportOrArea } from '@/insurance/shared/searchAirports';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { type AirportOption, toAirportOption } from './airportOption';

const sectionTitles: [keyof AirportAutocompleteResult, TextKey][] = [
  ['frequentAirportOrArea', 'ins_flight_delay_airport_header_recent'],
  ['popularAirportOrArea', 'ins_flight_delay_airport_header_popular'],
  ['recommendationAirportOrArea', 'ins_flight_delay_airport_header_search'],
];

const toSections = (found: AirportAutocompleteResult) =>
  sectionTitles.flatMap(([name, title]) => {
    const places: AirportOrArea[] = found[name] ?? [];
    return places.length > 0 ? [{ title: getText(title), data: places.map(toAirportOption) }] : [];
  });

const ROWS_AT_ONCE = 50;

interface AirportListProps {
  found: AirportAutocompleteResult;
  /** Bears the mark. */
  chosen?: AirportOption | null;
  onItemPress: (airport: AirportOption) => void;
}

/** Areas and airports, by why they are offered. */
export const AirportList = ({ found, chosen, onItemPress }: AirportListProps) => (
  <SectionList
    sections={toSections(found)}
    // A city with one airport may share its code.
    keyExtractor={({ key }, index) => `${key} ${index}`}
    renderSectionHeader={({ section }) => (
      <View style={styles.heading}>
        <ZNKText ink="secondary">{section.title}</ZNKText>
      </View>
    )}
    renderItem={({ item }) => (
      <AirportRow
        title={item.label}
        subtitle={item.subtitle}
        isChosen={item.key === chosen?.key}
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

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiLightNeutral,
  },
});
