import { StyleSheet, View } from 'react-native';
import { inert } from '@/kits/common/inert';
import { ShownOnly } from '@/kits/common/press/ShownOnly';
import { KZPrimitives, KZRadioButton, KZText, useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

interface ProductSelectItemProps {
  productCategoryName: string;
  productCategoryImageUrl?: string;
  disabled?: boolean;
  selected: boolean;
  onPress: () => void;
  index: number;
}

/** A product that a call can be about. */
export function ProductSelectItem({
  productCategoryName,
  productCategoryImageUrl = '',
  disabled = false,
  selected,
  onPress,
  index,
}: ProductSelectItemProps) {
  const { KZComponents } = useKZTheme();
  return (
    <ZNKTouchableWrapper
      disabled={disabled}
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityLabel={productCategoryName}
      accessibilityState={{ checked: selected }}
      testID={`button-product-select-${index}`}
    >
      <View
        style={[
          styles.row,
          disabled && { backgroundColor: KZComponents.KZStyleSurfaceBgcolorDisabled },
          selected && { backgroundColor: KZComponents.KZStyleSurfaceBgcolorInventory },
        ]}
      >
        <ZNKImage
          source={{ uri: productCategoryImageUrl }}
          style={styles.icon}
          testID={`icon-product-select-${index}`}
        />
        <KZText
          variant="uiLarge"
          ink={disabled ? 'KZStyleTextInkMuted' : 'KZStyleTextInkPrimary'}
          style={styles.label}
          testID={`label-product-select-${index}`}
        >
          {productCategoryName}
        </KZText>
        {disabled ? (
          <KZText ink="KZStyleTextInkMuted" testID={`label-unavailable-product-${index}`}>
            {getText('cx_contactus_unavailable_label')}
          </KZText>
        ) : (
          <ShownOnly testID={`radio-product-select-${index}`} {...inert}>
            <KZRadioButton value={selected} onChange={onPress} />
          </ShownOnly>
        )}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    gap: KZSize.md,
    paddingVertical: KZSize.md,
    paddingHorizontal: KZSize.lg,
  },
  icon: { width: 16, height: 16 },
  label: { flex: 1 },
});
