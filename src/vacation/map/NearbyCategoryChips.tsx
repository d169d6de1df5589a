import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { NearbyProductType } from './nearbyRequests';

interface NearbyCategoryChipsProps {
  productTypes: NearbyProductType[];
  selectedProductType?: NearbyProductType;
  onProductTypePress: (type: NearbyProductType) => void;
}

export function NearbyCategoryChips({
  productTypes,
  selectedProductType,
  onProductTypePress,
}: NearbyCategoryChipsProps) {
  if (productTypes.length < 2) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.row}
    >
      {productTypes.map((type) => {
        const isSelected = type.id === selectedProductType?.id;
        return (
          <ZNKTouchableWrapper
            key={type.id}
            isFeedbackEnabled={false}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onProductTypePress(type)}
          >
            <View style={[styles.chip, isSelected && styles.selectedChip]}>
              <ZNKText variant="ui-small" style={isSelected ? styles.selectedText : styles.text}>
                {type.name}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        );
      })}
    </ScrollView>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { gap: spacing.xs, paddingHorizontal: spacing.s, paddingBottom: spacing.xs },
  chip: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.m,
    borderRadius: 20,
    backgroundColor: color.uiLightPrimary,
  },
  selectedChip: { backgroundColor: color.uiBluePrimary },
  text: { color: color.uiDarkSecondary },
  selectedText: { ...typography.weightMedium, color: color.uiLightPrimary },
});
