import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { isWhiteSpaceFound } from '@/promo/shared/promoUtils';
import type { PromoCategory } from '@/promo/shared/usePromoHeaderInfo';

interface PromoCategoryChipsProps {
  category: PromoCategory[];
  selectedCategory?: string;
  onCategoryPress?: (id: string) => void;
}

/** A row of categories, of which one is chosen. A single one leaves nothing to choose. */
export function PromoCategoryChips({
  category,
  selectedCategory,
  onCategoryPress,
}: PromoCategoryChipsProps) {
  const { KZComponents } = useKZTheme();
  const { width } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  const chosenIndex = category.findIndex(({ id }) => id === selectedCategory);

  const showChosen = (animated: boolean) => {
    const middle = spacing.m + chosenIndex * (CHIP_WIDTH + spacing.xs) + CHIP_WIDTH / 2;
    scrollView.current?.scrollTo({ x: Math.max(0, middle - width / 2), animated });
  };
  const follow = useEffectEvent(() => showChosen(true));
  // It may have been chosen in another row like this one.
  useEffect(() => {
    if (chosenIndex >= 0) follow();
  }, [chosenIndex]);

  if (category.length < 2) return null;

  const chosen = {
    backgroundColor: KZComponents.KZStyleSurfaceBgcolorActive,
    borderColor: KZComponents.KZUiButtonBgcolorSecondaryHovertap,
  };
  const resting = {
    backgroundColor: KZComponents.KZUiCalloutBgcolorBlue,
    borderColor: KZComponents.KZUiCalloutBgcolorBlue,
  };
  return (
    <ScrollView
      ref={scrollView}
      horizontal
      onLayout={() => showChosen(false)}
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {category.map(({ id, label, iconUrl }) => {
        const isSelected = id === selectedCategory;
        return (
          <PressArea
            key={id}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            onPress={() => {
              // The row moves along with the chosen chip.
              noteChangeUnderFinger();
              onCategoryPress?.(id);
            }}
            style={[styles.chip, isSelected ? chosen : resting]}
          >
            <ZNKImage source={{ uri: iconUrl }} style={styles.icon} />
            <ZNKText
              variant="caption-micro"
              numberOfLines={isWhiteSpaceFound(label) ? 2 : 1}
              style={[
                styles.label,
                {
                  color: isSelected
                    ? KZComponents.KZStyleTextInkAction
                    : KZComponents.KZStyleTextInkSecondary,
                },
              ]}
            >
              {label}
            </ZNKText>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

const { spacing } = appResources;
const CHIP_WIDTH = 90;

const styles = StyleSheet.create({
  row: { gap: spacing.xs, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  chip: {
    width: CHIP_WIDTH,
    height: 65,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xxs,
    borderWidth: 1,
    borderRadius: 10,
  },
  icon: { width: 20, height: 20 },
  label: { fontWeight: 'bold', textAlign: 'center' },
});
