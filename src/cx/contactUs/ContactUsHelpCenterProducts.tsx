import { StyleSheet, View } from 'react-native';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useHelpCenterProduct } from './useHelpCenterProduct';

interface ContactUsHelpCenterProductsProps {
  handlePressHelpCenterProduct: (deepLink?: string) => void;
}

/** Leads from the popular topics to the articles on a product. */
export function ContactUsHelpCenterProducts({
  handlePressHelpCenterProduct,
}: ContactUsHelpCenterProductsProps) {
  const { displayedProduct, isLoading } = useHelpCenterProduct();
  const { KZComponents } = useKZTheme();
  if (isLoading || displayedProduct.length === 0) return null;

  const iconFrame = {
    backgroundColor: KZComponents.KZStyleSurfaceBgcolorInventory,
    borderColor: KZComponents.KZStyleLineBordercolorSubtle,
  };
  return (
    <View testID="frame-help-center-products" style={styles.frame}>
      <KZText variant="uiLarge">{getText('cx_contactus_card_help_center_products_title')}</KZText>
      <View style={styles.row}>
        {displayedProduct.map(({ slug, title, imageUrl, deepLink }) => (
          <ZNKTouchableWrapper
            key={slug}
            testID="button-help-center-product"
            onPress={() => handlePressHelpCenterProduct(deepLink)}
          >
            <View style={styles.product}>
              <View style={[styles.iconFrame, iconFrame]}>
                <ZNKImage source={{ uri: imageUrl }} style={styles.icon} />
              </View>
              <KZText variant="uiSmall" numberOfLines={2} style={styles.title}>
                {title}
              </KZText>
            </View>
          </ZNKTouchableWrapper>
        ))}
      </View>
    </View>
  );
}

const { KZSize, KZBorder, KZRadius } = KZPrimitives;

const styles = StyleSheet.create({
  frame: { gap: KZSize.sm, marginHorizontal: appResources.spacing.m },
  row: { flexDirection: 'row', gap: KZSize.xs },
  product: { flex: 1, alignItems: 'center', gap: KZSize.xs },
  iconFrame: {
    padding: KZSize.sm,
    borderWidth: KZBorder.width.thin,
    borderRadius: KZRadius.rounded,
  },
  icon: { width: 16, height: 16 },
  /** Room for the marks of Thai and Vietnamese. */
  title: { lineHeight: 16, textAlign: 'center' },
});
