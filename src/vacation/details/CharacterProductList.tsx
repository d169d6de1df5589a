/*
 * Draws products as a list of rows, each with a square picture beside a name, a rating and a
 * price. The list hands every product to a row together with a picture size, and the row turns
 * rating and price into what the two indicators take. A press is passed up with the product and
 * its index; nothing is opened here.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { ZNKLineDivider, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import type { CharacterProduct } from './detailsRequests';
import { PriceLevelIndicator } from './PriceLevelIndicator';
import { RatingSummaryRow } from './RatingSummaryRow';

export interface CharacterProductListProps {
  items?: CharacterProduct[];
  /** Of the card around the list. */
  cardWidth: number;
  itemClickable: boolean;
  onItemPress: (product: CharacterProduct, index: number) => void;
}

/** These two are no texts: 0 stands for no rating, and the best one has no decimal. */
const wholeRatings: Record<string, number | undefined> = { '0.0': 0, '10.0': 10 };

/** What to do in a place that is known for it. */
export const CharacterProductList = ({
  items,
  cardWidth,
  itemClickable,
  onItemPress,
}: CharacterProductListProps) => (
  <FlatList
    data={items}
    bounces={false}
    nestedScrollEnabled
    style={styles.list}
    keyExtractor={flatListKeyExtractor}
    ItemSeparatorComponent={Separator}
    renderItem={({ item, index }) => {
      // The picture grows with the card: at a width of 300 it is 69 wide and high.
      const row = <ProductRow {...item} pictureSize={0.23 * cardWidth} />;
      if (!itemClickable) return row;
      return (
        <ZNKTouchableWrapper accessibilityRole="link" onPress={() => onItemPress(item, index)}>
          {row}
        </ZNKTouchableWrapper>
      );
    }}
  />
);

const Separator = () => <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />;

interface ProductRowProps extends CharacterProduct {
  pictureSize: number;
}

/**
 * The lookup falls back with ??, so that the 0 found for "0.0" is kept; with || the text would
 * come back and be drawn, as it is truthy. A missing rating becomes an empty text, which is not
 * drawn either. A missing price turns into NaN, which PriceLevelIndicator leaves out just like 0.
 */
const ProductRow = ({ name, imageUrl, rating = '', priceLevel, pictureSize }: ProductRowProps) => (
  <View style={styles.row}>
    <ImageWithFallback
      source={{ uri: imageUrl }}
      resizeMode="cover"
      style={{ width: pictureSize, height: pictureSize, borderRadius: border.radius.default }}
    />
    <View style={styles.texts}>
      <ZNKText variant="title-3" numberOfLines={2}>
        {name}
      </ZNKText>
      <RatingSummaryRow qvntRating={wholeRatings[rating] ?? rating} />
      <PriceLevelIndicator priceLevel={Number(priceLevel)} />
    </View>
  </View>
);

const { border, spacing } = appResources;
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: spacing.s, padding: spacing.s },
  texts: { flex: 1, gap: spacing.xxs },
});
