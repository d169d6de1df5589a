import { StyleSheet, View } from 'react-native';
import { GridIcon } from '@/kits/common/pictures/GridIcon';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { SHOW_PRODUCT_LIMIT } from './helpCenterKitConstants';
import { kitSizes } from './kitSizes';
import { ProductIcon, ProductTile, productGridStyles } from './ProductTile';

interface HelpCenterCategoriesProps<Item> {
  data: readonly Item[];
  title: string;
  imageUrlExtractor: (item: Item) => string;
  /** A text key, or the label itself. */
  labelExtractor: (item: Item) => string;
  onPressProduct: (item: Item) => void;
  onPressViewAll: () => void;
}

/** A grid of products. Where there are too many, its last tile leads to all of them. */
export function HelpCenterCategories<Item>({
  data,
  title,
  imageUrlExtractor,
  labelExtractor,
  onPressProduct,
  onPressViewAll,
}: HelpCenterCategoriesProps<Item>) {
  const isCut = data.length > SHOW_PRODUCT_LIMIT;
  const products = isCut ? data.slice(0, SHOW_PRODUCT_LIMIT - 1) : data;
  return (
    <ZNKCardView style={styles.card}>
      <ZNKText variant="title-2" style={styles.title}>
        {title}
      </ZNKText>
      <View style={productGridStyles.grid}>
        {products.map((item, index) => (
          <ProductTile
            // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place in the grid
            key={index}
            width={kitSizes.categoryTileWidth}
            icon={<ProductIcon uri={imageUrlExtractor(item)} />}
            label={<TileLabel textKey={labelExtractor(item)} />}
            onPress={() => onPressProduct(item)}
          />
        ))}
        {isCut && (
          <ProductTile
            width={kitSizes.categoryTileWidth}
            icon={<GridIcon accentColor={appResources.color.uiBluePrimary} />}
            label={<TileLabel textKey="cx_helpcenter_explore_by_category_others" />}
            onPress={onPressViewAll}
          />
        )}
      </View>
    </ZNKCardView>
  );
}

const TileLabel = ({ textKey }: { textKey: string }) => (
  <ZNKText variant="ui-small" smartKey={textKey} style={productGridStyles.label} />
);

const styles = StyleSheet.create({
  card: { margin: appResources.spacing.m },
  title: { padding: appResources.spacing.m, paddingBottom: appResources.spacing.xs },
});
