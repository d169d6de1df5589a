import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { mouseDrag } from '@/kits/common/scroll/mouseDrag';
import { ZNKHtmlText, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import type { AdditionalBenefitItemProps } from './AdditionalBenefitCheckboxItem';
import {
  type AdditionalBenefitSelection,
  getDefaultChoice,
  listChoices,
} from './additionalBenefit';
import { BenefitCard } from './BenefitCard';

interface AdditionalBenefitOptionsItemProps extends AdditionalBenefitItemProps {
  itemSelectedData?: AdditionalBenefitSelection;
}

/** A benefit that is chosen with one of several options. */
export const AdditionalBenefitOptionsItem = memo(function AdditionalBenefitOptionsItem({
  item,
  isSelected,
  itemSelectedData,
  onSelect,
  onUnselect,
}: AdditionalBenefitOptionsItemProps) {
  const { groupId, subtitle, isEditable, optionData } = item;
  return (
    <BenefitCard
      item={item}
      subtitle={subtitle}
      smartKey="ins_additional_benefit_item_option"
      isSelected={isSelected}
      onChange={() =>
        isSelected ? onUnselect(groupId) : onSelect(groupId, getDefaultChoice(item)?.id, item)
      }
    >
      <ZNKHtmlText
        htmlText={optionData?.optionsDescription}
        addLineBreaks={false}
        htmlStyles={htmlStyles}
      />
      <FlatList
        {...mouseDrag}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={listChoices(item)}
        keyExtractor={flatListKeyExtractor}
        contentContainerStyle={styles.options}
        renderItem={({ item: { id, title, subtitle: note } }) => {
          const isActive = isSelected && itemSelectedData?.benefitId === id;
          const ink = isActive ? styles.activeText : undefined;
          return (
            <ZNKTouchableWrapper
              smartKey="ins_additional_benefit_item_option_list_item_button"
              accessibilityRole="radio"
              accessibilityState={{ checked: isActive }}
              // What is locked can't be left out again.
              disabled={!isEditable && !isSelected}
              onPress={() => onSelect(groupId, id, item)}
            >
              <View style={[styles.option, isActive && styles.active]}>
                <ZNKText style={[styles.title, ink]}>{title}</ZNKText>
                <ZNKText style={[styles.note, ink]}>{note}</ZNKText>
              </View>
            </ZNKTouchableWrapper>
          );
        }}
      />
      <View style={styles.divider} />
      <ZNKText variant="ui-tiny" ink="secondary">
        {optionData?.description}
      </ZNKText>
    </BenefitCard>
  );
});

const { border, color, spacing, typography } = appResources;

const tiny = { ...typography.uiTiny, color: color.uiDarkSecondary };

const htmlStyles = {
  p: { ...tiny, marginBottom: spacing.xs },
  b: { ...tiny, ...typography.weightMedium },
};

const styles = StyleSheet.create({
  options: { gap: spacing.xs },
  option: {
    minWidth: 80,
    maxWidth: 200,
    // As large with the thicker border.
    padding: spacing.xs + border.width.thick - border.width.thin,
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
    borderColor: color.uiLightNeutral,
    backgroundColor: color.uiLightPrimary,
  },
  active: {
    padding: spacing.xs,
    borderWidth: border.width.thick,
    borderColor: color.uiBluePrimary,
  },
  title: {
    ...typography.uiTiny,
    ...typography.weightMedium,
    color: color.uiDarkPrimary,
    textAlign: 'center',
  },
  note: { ...tiny, textAlign: 'center' },
  activeText: { color: color.uiBluePrimary },
  divider: {
    height: border.width.thin,
    marginVertical: spacing.s,
    backgroundColor: color.uiLightSecondary,
  },
});
