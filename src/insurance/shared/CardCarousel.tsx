import type { ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { cardStart, restAtCards } from '@/kits/common/scroll/restAtCards';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';

interface CardCarouselProps<Item extends object> {
  data?: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  /** Of the row, unless large letters need more. */
  height: number;
  itemWidth: number;
  /** Its left padding is where each card comes to rest. */
  containerCustomStyle?: StyleProp<ViewStyle>;
}

const GAP = appResources.spacing.s;

/** A row of equally wide cards across the screen, which always rests where a card begins. */
export function CardCarousel<Item extends object>({
  data,
  renderItem,
  height,
  itemWidth,
  containerCustomStyle,
}: CardCarouselProps<Item>) {
  const { paddingLeft = 0 } = StyleSheet.flatten(containerCustomStyle) ?? {};
  return (
    <View style={{ minHeight: height }}>
      <FlatList
        {...restAtCards(itemWidth + GAP, Number(paddingLeft))}
        data={data}
        keyExtractor={flatListKeyExtractor}
        renderItem={({ item }) => (
          <View style={[styles.slide, { width: itemWidth }, cardStart]}>{renderItem(item)}</View>
        )}
        contentContainerStyle={containerCustomStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ slide: { marginRight: GAP } });
