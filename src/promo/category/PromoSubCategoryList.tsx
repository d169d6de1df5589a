import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { useKZTheme } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { PromoSubCategory } from './promoCategoryQueries';

interface PromoSubCategoryListProps {
  items: PromoSubCategory[];
  selectedSubCategory?: string;
  onSubCategoryPress: (id: string) => void;
}

/** A row of chips. None is marked until one has been pressed. */
export const PromoSubCategoryList = ({
  items,
  selectedSubCategory,
  onSubCategoryPress,
}: PromoSubCategoryListProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.list}
    contentContainerStyle={styles.row}
  >
    {items.map(({ id, label }) => (
      <PromoSubCategoryChip
        key={id}
        title={label}
        selected={id === selectedSubCategory}
        onPress={() => onSubCategoryPress(id)}
      />
    ))}
  </ScrollView>
);

interface PromoSubCategoryChipProps {
  title: string;
  selected: boolean;
  onPress: () => void;
}

function PromoSubCategoryChip({ title, selected, onPress }: PromoSubCategoryChipProps) {
  const { KZComponents } = useKZTheme();
  const [backgroundColor, color] = selected
    ? [KZComponents.KZUiBtngroupBgColorSelected, KZComponents.KZUiBtngroupInkSelected]
    : [KZComponents.KZUiBtngroupBgColorInactive, KZComponents.KZUiBtngroupInkInactive];
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityState={{ selected }}
      onPress={onPress}
      style={[styles.chip, { backgroundColor }]}
    >
      <ZNKText variant="ui-tiny" style={[styles.label, { color }]}>
        {title}
      </ZNKText>
    </PressArea>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 0 },
  row: { gap: spacing.xs, paddingHorizontal: spacing.s, paddingTop: spacing.s },
  chip: { paddingHorizontal: spacing.s, paddingVertical: spacing.xs, borderRadius: 999 },
  label: { fontWeight: 'bold' },
});
