import { ScrollView, StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { useTheme, ZNKCardView, ZNKModal, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { kitSizes } from './kitSizes';
import { ProductIcon, ProductTile, productGridStyles } from './ProductTile';

interface HelpCenterPopUpProps<Item> {
  visibility: boolean;
  data: readonly Item[];
  title: string;
  imageUrlExtractor: (item: Item) => string;
  labelExtractor: (item: Item) => string;
  onClose: () => void;
  onPressProduct: (item: Item) => void;
}

/** Lists every product above the page. Its owner shows and hides it. */
export function HelpCenterPopUp<Item extends object>({
  visibility,
  data,
  title,
  imageUrlExtractor,
  labelExtractor,
  onClose,
  onPressProduct,
}: HelpCenterPopUpProps<Item>) {
  const { darkSecondary } = useTheme();
  return (
    <ZNKModal
      isVisible={visibility}
      animationIn="fadeIn"
      animationOut="fadeOut"
      backdropTransitionOutTiming={0}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <ZNKCardView style={styles.panel}>
        <View style={styles.header}>
          <Title text={title} />
          <ZNKTouchableWrapper
            accessibilityLabel={getText('cx_helpcenter_close_button')}
            hitSlop={appResources.spacing.m}
            onPress={onClose}
          >
            <View>
              <CloseIcon width={16} height={16} accentColor={darkSecondary} />
            </View>
          </ZNKTouchableWrapper>
        </View>
        <ScrollView style={styles.list} contentContainerStyle={productGridStyles.grid}>
          {data.map((item, index) => (
            <ProductTile
              key={flatListKeyExtractor(item, index)}
              width={kitSizes.popupTileWidth}
              icon={<ProductIcon uri={imageUrlExtractor(item)} />}
              label={
                <ZNKText variant="ui-small" style={productGridStyles.label}>
                  {labelExtractor(item)}
                </ZNKText>
              }
              onPress={() => onPressProduct(item)}
            />
          ))}
        </ScrollView>
      </ZNKCardView>
    </ZNKModal>
  );
}

const Title = ({ text }: { text: string }) => (
  <ZNKText {...useOverlayTitle()} variant="ui-large" style={styles.title}>
    {text}
  </ZNKText>
);

const styles = StyleSheet.create({
  panel: { flexShrink: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: appResources.spacing.s,
    padding: appResources.spacing.m,
  },
  title: { flex: 1 },
  list: { maxHeight: kitSizes.popupListMaxHeight },
});
