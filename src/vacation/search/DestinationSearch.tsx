/*
 * Chooses by the trimmed text between the list of all places and the search results, so a query of
 * blanks alone shows the full list. The results still get the text untrimmed.
 */
import { StyleSheet, View } from 'react-native';
import type { DestinationSearchProps } from './DestinationSearchProps';
import { DestinationSearchResults } from './DestinationSearchResults';
import { RegionDestinationList } from './RegionDestinationList';

interface QueriedProps extends DestinationSearchProps {
  query: string;
}

/** All places of the world, or those that a text finds. */
export const DestinationSearch = ({ query, ...page }: QueriedProps) => (
  <View style={styles.place}>
    {query.trim() ? (
      <DestinationSearchResults {...page} query={query} />
    ) : (
      <RegionDestinationList {...page} />
    )}
  </View>
);

const styles = StyleSheet.create({ place: { flex: 1 } });
