import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isWhiteSpaceFound } from '@/promo/shared/promoUtils';
import type { PromoProductFilter } from '@/promo/shared/usePromoHeaderInfo';
import { SectionTitle } from './SectionTitle';

const COLUMNS = 4;
const ROW_HEIGHT = 90;
const ROWS_AT_FIRST = 2;

interface PromoProductFilterGridProps {
  items: PromoProductFilter[];
  onProductPress: (values: string[]) => void;
}

/** Products to search promotions of. The first two rows are seen, and the others on demand. */
export function PromoProductFilterGrid({ items, onProductPress }: PromoProductFilterGridProps) {
  const { KZStyleTextInkAction } = useKZTheme().KZComponents;
  const [isExpanded, setIsExpanded] = useState(false);
  const rows = Math.ceil(items.length / COLUMNS);
  const firstRows = Math.min(rows, ROWS_AT_FIRST);
  const expansion = useAnimatedTowards(isExpanded ? 1 : 0, { duration: 300 });
  const height = expansion.interpolate({
    inputRange: [0, 1],
    outputRange: [firstRows * ROW_HEIGHT, rows * ROW_HEIGHT],
  });
  const rotate = expansion.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  if (items.length === 0) return null;
  return (
    <>
      <SectionTitle text={getText('promo_search_find_by_product_title')} />
      <Animated.View style={[styles.grid, { height }]}>
        {items.map(({ label, iconUrl, value }, place) => (
          <View
            key={`${label} ${value}`}
            {...inertWhile(!isExpanded && place >= firstRows * COLUMNS)}
            style={styles.cell}
          >
            <PressArea accessibilityRole="link" onPress={() => onProductPress([value].flat())}>
              <PromoProductFilterItem label={label} icon={iconUrl} />
            </PressArea>
          </View>
        ))}
      </Animated.View>
      {rows > ROWS_AT_FIRST && (
        <PressArea
          accessibilityRole="button"
          accessibilityState={{ expanded: isExpanded }}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <ZNKText variant="ui-small" style={[styles.toggleText, { color: KZStyleTextInkAction }]}>
            {getText(
              isExpanded ? 'promo_search_product_see_less' : 'promo_search_product_see_more',
            )}
          </ZNKText>
          <Animated.View style={{ transform: [{ rotate }] }}>
            <ChevronDownIcon width={16} height={16} accentColor={KZStyleTextInkAction} />
          </Animated.View>
        </PressArea>
      )}
    </>
  );
}

const PromoProductFilterItem = ({ label, icon }: { label?: string; icon?: string }) => (
  <View style={styles.item}>
    <View style={styles.holder}>
      <ZNKImage source={{ uri: icon }} style={styles.icon} />
    </View>
    <View style={styles.label}>
      <ZNKText
        variant="ui-small"
        numberOfLines={isWhiteSpaceFound(label) ? 2 : 1}
        style={styles.labelText}
      >
        {label}
      </ZNKText>
    </View>
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    marginHorizontal: spacing.xs,
    overflow: 'hidden',
  },
  cell: { width: `${100 / COLUMNS}%`, height: ROW_HEIGHT },
  item: { alignItems: 'center', gap: spacing.xxs },
  holder: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: color.uiLightNeutral,
  },
  icon: { width: 24, height: 24 },
  label: { width: '100%', height: 40, paddingHorizontal: 2 },
  labelText: { fontWeight: 'bold', textAlign: 'center' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    padding: spacing.xs,
  },
  toggleText: { flexShrink: 1 },
});
