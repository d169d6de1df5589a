import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ClaimFormSection } from './claimFormRecords';
import { type ClaimItem, isMultiple } from './claimItems';
import { FormItem, type ItemActions } from './FormItem';

interface FormSectionProps {
  section: ClaimFormSection;
  items: readonly ClaimItem[];
  actions: ItemActions;
}

/** One section of a claim. Some can be filled in several times. */
export const FormSection = memo(function FormSection({
  section,
  items,
  actions,
}: FormSectionProps) {
  const { title, subtitle, count = 1, addButtonLabel } = section;
  return (
    <View style={styles.section}>
      <View>
        <ZNKText variant="title-3" accessibilityRole="header">
          {title}
        </ZNKText>
        {subtitle ? (
          <ZNKText variant="ui-small" ink="secondary">
            {subtitle}
          </ZNKText>
        ) : null}
      </View>
      {items.map((item) => (
        <FormItem
          key={item.id}
          section={section}
          item={item}
          isRemovable={items.length > 1}
          actions={actions}
        />
      ))}
      {isMultiple(section) && items.length < count && (
        <ZNKTouchableWrapper onPress={() => actions.add(section)}>
          <View style={styles.add}>
            <View style={styles.circle}>
              <PlusIcon width={20} height={20} accentColor={color.uiLightPrimary} />
            </View>
            <ZNKText variant="ui-small" style={styles.addText}>
              {addButtonLabel}
            </ZNKText>
          </View>
        </ZNKTouchableWrapper>
      )}
    </View>
  );
});

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  section: { gap: spacing.s },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
    minHeight: 48,
  },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: color.brandKarvelBlue,
  },
  addText: { ...typography.weightMedium, flexShrink: 1, color: color.brandKarvelBlue },
});
