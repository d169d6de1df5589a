import { FlatList, StyleSheet, View } from 'react-native';
import { R, useTheme, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { HighlightedText } from '@/shared/text/HighlightedText';
import { kitSizes } from './kitSizes';

interface HelpCenterSearchResultsProps<Item> {
  data: readonly Item[];
  keyword: string;
  onPressResultItem: (item: Item) => void;
  titleExtractor: (item: Item) => string;
  subtitleExtractor: (item: Item) => string;
}

/** The articles that were found, each with the words that found it. */
export function HelpCenterSearchResults<Item extends object>({
  data,
  keyword,
  onPressResultItem,
  titleExtractor,
  subtitleExtractor,
}: HelpCenterSearchResultsProps<Item>) {
  const { lightPrimary } = useTheme();
  const searchWords = keyword.split(' ');
  return (
    <View style={styles.box}>
      <FlatList
        data={data}
        keyExtractor={flatListKeyExtractor}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => (
          <ZNKTouchableWrapper onPress={() => onPressResultItem(item)}>
            <View style={[styles.row, { backgroundColor: lightPrimary }]}>
              <HighlightedText
                textToHighlight={titleExtractor(item)}
                searchWords={searchWords}
                style={styles.title}
                highlightStyle={styles.foundWords}
              />
              <ZNKText variant="ui-small">{subtitleExtractor(item)}</ZNKText>
            </View>
          </ZNKTouchableWrapper>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: kitSizes.searchResultsHeight },
  row: {
    padding: R.spacing.m,
    borderBottomWidth: R.border.width.thin,
    borderBottomColor: R.color.uiLightSecondary,
  },
  title: { ...R.typography.weightMedium, color: R.color.uiBluePrimary },
  foundWords: { color: R.color.uiBlueDark },
});
