import { type ComponentRef, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProfileCard } from '@/booking-form/StandardizedBookingForm';
import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import { AnswerSummary } from './AnswerSummary';
import { getValueDisplay } from './answerText';
import type { ClaimFormSection } from './claimFormRecords';
import type { ClaimItem } from './claimItems';

export type ItemCard = ComponentRef<typeof ProfileCard>;

/** What can be done with the items of a form. It never changes, so that only what is saved is drawn anew. */
export interface ItemActions {
  open: (section: ClaimFormSection, item: ClaimItem) => void;
  remove: (section: ClaimFormSection, item: ClaimItem) => void;
  add: (section: ClaimFormSection) => void;
  /** Keeps the card of an item, to mark what is missing. */
  keepCard: (id: string, card: ItemCard | null) => void;
}

interface FormItemProps {
  section: ClaimFormSection;
  item: ClaimItem;
  isRemovable: boolean;
  actions: ItemActions;
}

/** Opens the questions of one item, and sums up what was answered. */
export const FormItem = memo(function FormItem({
  section,
  item,
  isRemovable,
  actions,
}: FormItemProps) {
  const { fillInText, icon, sectionTitleKey, sectionTitle, title } = section;
  const { id, value } = item;
  const remove = getText('ins_claim_form_multiple_form_section_remove');
  const name = sectionTitleKey ? value && getValueDisplay(sectionTitleKey, value) : sectionTitle;
  const shownTitle = (value ? name : fillInText) || title;

  return (
    <ProfileCard
      ref={(card) => actions.keepCard(id, card)}
      title={shownTitle}
      leftIcon={
        !value && icon ? (
          <CdnImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
        ) : undefined
      }
      rightIcon={
        value ? (
          <DoneIcon accentColor={color.uiGreenPrimary} />
        ) : (
          <PlusIcon accentColor={color.brandKarvelBlue} />
        )
      }
      onPress={() => actions.open(section, item)}
      renderBottomView={() => (
        <>
          {value && value.length > 0 && (
            <AnswerSummary answers={value} sectionTitleKey={sectionTitleKey} />
          )}
          {isRemovable && (
            <ZNKTouchableWrapper
              accessibilityLabel={[remove, shownTitle].filter(Boolean).join(', ')}
              onPress={() => actions.remove(section, item)}
            >
              <View style={styles.remove}>
                <ZNKText variant="ui-small" style={styles.removeText}>
                  {remove}
                </ZNKText>
              </View>
            </ZNKTouchableWrapper>
          )}
        </>
      )}
    />
  );
});

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  remove: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderTopWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
  },
  removeText: { ...typography.weightMedium, color: color.uiRedPrimary },
});
