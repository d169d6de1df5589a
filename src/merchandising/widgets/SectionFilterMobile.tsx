import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { mouseDrag } from '@/kits/common/scroll/mouseDrag';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { SectionFilter } from '../MerchandisingSection';
import type { FilteredItems } from './useFilteredItems';
import { WidgetImage } from './WidgetImage';

export interface SectionFilterProps {
  filters: SectionFilter[];
  /** The value of the chosen one. */
  activeFilter: string | null;
  onFilterChange: (value: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Around every chip. */
  filterStyle?: StyleProp<ViewStyle>;
  activeFilterStyle?: StyleProp<ViewStyle>;
  defaultFilterStyle?: StyleProp<ViewStyle>;
}

interface ItemFiltersProps
  extends Omit<SectionFilterProps, 'filters' | 'activeFilter' | 'onFilterChange'> {
  filtered: FilteredItems;
}

/** The filters that `useFilteredItems` found, if any. */
export const ItemFilters = ({ filtered, ...styles }: ItemFiltersProps) =>
  filtered.filters ? (
    <SectionFilterMobile
      {...styles}
      filters={filtered.filters}
      activeFilter={filtered.activeFilter}
      onFilterChange={filtered.setActiveFilter}
    />
  ) : null;

/** The filters of a section as a row of chips, of which one is chosen. */
export function SectionFilterMobile({
  filters,
  activeFilter,
  onFilterChange,
  containerStyle,
  filterStyle,
  activeFilterStyle,
  defaultFilterStyle,
}: SectionFilterProps) {
  const { tintPrimary } = useTheme();
  return (
    <View style={[styles.container, containerStyle]}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        {...mouseDrag}
      >
        {filters.map(({ value, label, icon, style = {} }) => {
          const isActive = value === activeFilter;
          const backgroundColor = isActive
            ? style.selectedBackgroundColor || tintPrimary
            : style.backgroundColor || appResources.color.uiLightStain;
          const color = isActive
            ? style.selectedTextColor || appResources.color.uiLightPrimary
            : style.textColor || tintPrimary;
          return (
            <PressArea
              key={value}
              accessibilityRole="button"
              accessibilityState={{ selected: isActive }}
              pressedOpacity={appResources.opacity.translucent()}
              onPress={() => onFilterChange(value)}
              style={[styles.filter, filterStyle]}
            >
              <View
                style={[
                  styles.chip,
                  { backgroundColor },
                  isActive ? activeFilterStyle : defaultFilterStyle,
                ]}
              >
                <WidgetImage src={icon} width={16} height={16} />
                <ZNKText variant="ui-small" style={[styles.label, { color }]}>
                  {label}
                </ZNKText>
              </View>
            </PressArea>
          );
        })}
      </ScrollView>
    </View>
  );
}

const { spacing, typography } = appResources;

const styles = StyleSheet.create({
  container: { paddingHorizontal: spacing.m },
  row: { gap: spacing.xs },
  filter: { marginBottom: spacing.s },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 32,
  },
  label: typography.weightBold,
});
