import { Fragment } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { KZButton, KZDivider, KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKImage } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { FilterOptionRow } from './FilterOptionRow';
import type { ProductOptions } from './useFilterSection';
import { type ProductTypeFilterOptions, useProductTypeFilter } from './useProductTypeFilter';

interface ProductTypeFilterTrayProps extends ProductTypeFilterOptions {
  productTypeFilterList: ProductOptions;
}

/** How much of the tray its own frame and buttons take. */
const getReserve = () => (isAndroid() ? ZNKUtil.getNavBarHeight() + 100 : 280);

/** Of the list, in points: an iPhone that lies on its side would leave it less than a row. */
const LEAST_HEIGHT = 100;

/** Lets the customer choose among the products that they have booked. */
export function ProductTypeFilterTray({
  productTypeFilterList,
  ...options
}: ProductTypeFilterTrayProps) {
  const filter = useProductTypeFilter(options);
  const { KZComponents } = useKZTheme();
  const { height } = useWindowDimensions();
  const maxHeight = Math.max(0.8 * height - getReserve(), LEAST_HEIGHT);
  const isFull = filter.height >= 0.95 * maxHeight;
  const products = Object.entries(productTypeFilterList).filter(([, { label }]) => label);

  return (
    <>
      <ScrollView
        style={{ maxHeight }}
        onLayout={({ nativeEvent }) => filter.setHeight(nativeEvent.layout.height)}
      >
        {products.map(([code, { label, iconUrl }], index) => (
          <Fragment key={code}>
            {index > 0 && <KZDivider type="SUBTLE" />}
            <FilterOptionRow
              type={FilterOptionRow.Type.CHECKBOX}
              filterType="product"
              index={index}
              label={label}
              selected={filter.selectedFilter.includes(code)}
              onPress={() => filter.handleUpdateLocalFilter(code)}
            >
              <ZNKImage
                source={{ uri: iconUrl ?? '' }}
                style={styles.icon}
                testID={`image-product-filter-icon-${index}`}
              />
            </FilterOptionRow>
          </Fragment>
        ))}
      </ScrollView>
      <View
        style={[
          styles.buttons,
          isFull && {
            backgroundColor: KZComponents.KZStyleSurfaceBgcolorHighlight,
            borderTopWidth: 1,
            borderTopColor: KZComponents.KZStyleLineBordercolorSubtle,
          },
        ]}
      >
        {options.productTypeFilter.length > 0 && (
          <View style={styles.button} testID="button-reset-product-filter">
            <KZButton
              role="SECONDARY"
              size="LARGE"
              stretchable
              label={getText('cx_contactus_reset')}
              onPress={filter.handleResetFilter}
            />
          </View>
        )}
        <View style={styles.button} testID="button-save-product-filter">
          <KZButton
            size="LARGE"
            stretchable
            label={getText('cx_contactus_save')}
            disabled={!filter.isSaveButtonEnabled}
            onPress={filter.handleSaveFilter}
          />
        </View>
      </View>
    </>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  icon: { width: 16, height: 16 },
  buttons: { flexDirection: 'row', gap: KZSize.sm, padding: KZSize.lg },
  button: { flex: 1 },
});
