import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import { RenewalProtectionEditor } from './RenewalProtectionEditor';
import { RenewalSection } from './RenewalSection';
import type { Protection } from './renewalReview';

interface RenewalProtectionSectionProps {
  /** All that are on offer. */
  policyAdditionalBenefits: Protection[];
  selectedAdditionalProtection: Protection[];
  /** Of the plan without them. */
  planPrice: CurrencyValue;
  /** Gets all protections again, each with whether it was chosen. */
  onChangeTotalPrice: (items: Protection[]) => void;
  onOpenModal: () => void;
}

/** So many are always listed. */
const SHOWN_FIRST = 2;

/** What a car is insured against beside what its plan covers. */
export function RenewalProtectionSection({
  policyAdditionalBenefits,
  selectedAdditionalProtection,
  planPrice,
  onChangeTotalPrice,
  onOpenModal,
}: RenewalProtectionSectionProps) {
  const [isOpenModal, setIsOpenModal] = useState(false);
  const [areAllShown, setAreAllShown] = useState(false);
  const chosen = new Set(selectedAdditionalProtection.map(({ groupId }) => groupId));
  const benefitList = policyAdditionalBenefits.map((benefit) => ({
    ...benefit,
    isChecked: chosen.has(benefit.groupId),
  }));
  const checked = benefitList.filter(({ isChecked }) => isChecked);
  const rest = checked.length - SHOWN_FIRST;

  const open = () => {
    setIsOpenModal(true);
    onOpenModal();
  };
  const apply = (items: Protection[]) => {
    onChangeTotalPrice(items);
    setIsOpenModal(false);
    setAreAllShown(false);
  };
  return (
    <RenewalSection title={getText('ins_car_insurance_renewal_protection')}>
      <View style={styles.content}>
        {checked.length === 0 && (
          <ZNKText variant="ui-small" ink="secondary">
            {getText('ins_car_insurance_renewal_empty_protection')}
          </ZNKText>
        )}
        {checked
          .slice(0, areAllShown ? undefined : SHOWN_FIRST)
          .map(({ groupId, title, optionData }, index) => (
            <View key={groupId} style={styles.row}>
              <ZNKText variant="ui-small">{index + 1}.</ZNKText>
              <View style={styles.texts}>
                <ZNKText variant="ui-small">{title}</ZNKText>
                <ZNKText variant="ui-tiny" ink="secondary">
                  {optionData?.description}
                </ZNKText>
              </View>
            </View>
          ))}
        {rest > 0 && (
          <ZNKButton.IconEnd
            text={
              areAllShown
                ? getText('ins_car_insurance_renewal_protection_toggle_hide')
                : getText('ins_car_insurance_renewal_protection_toggle_show', { number: rest })
            }
            variant="text"
            size="small"
            Icon={areAllShown ? LessIcon : MoreIcon}
            onPress={() => {
              // Something else takes its place, such as the button that goes on to the booking.
              noteChangeUnderFinger();
              setAreAllShown(!areAllShown);
            }}
          />
        )}
        <ZNKButton
          text={getText('ins_car_insurance_renewal_change_protection_label')}
          variant="secondary"
          onPress={open}
        />
      </View>
      <ModalWithHeader
        isVisible={isOpenModal}
        title={getText('ins_car_insurance_renewal_update_protection')}
        themeColor={color.brandKarvelBlue}
        onCloseButtonPress={() => setIsOpenModal(false)}
      >
        <RenewalProtectionEditor
          policyAdditionalBenefits={benefitList}
          planPrice={planPrice}
          onApply={apply}
        />
      </ModalWithHeader>
    </RenewalSection>
  );
}

const { color, spacing } = appResources;

const icon = { width: 20, height: 20, accentColor: color.uiBluePrimary };
const MoreIcon = () => <ChevronDownIcon {...icon} />;
const LessIcon = () => <ChevronUpIcon {...icon} />;

const styles = StyleSheet.create({
  content: { gap: spacing.s, padding: spacing.m },
  row: { flexDirection: 'row', gap: spacing.xs },
  texts: { flex: 1 },
});
