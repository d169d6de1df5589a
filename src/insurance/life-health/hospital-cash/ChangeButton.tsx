import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKModal, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ModalHeader } from '@/shared/modals/ModalHeader';
import type { AmountStepperHandle } from '../amount/AmountStepperField';
import { CashBenefitField } from './CashBenefitField';
import type { HealthFormData } from './healthForm';

interface ChangeButtonProps {
  offer: HealthFormData;
  /** The amount of the present search. */
  amount: number;
  onOpen: () => void;
  /** Called also when the amount is still the same. */
  onSearch: (amount: number) => void;
}

/** Stands in the header of the plans, and lets their customer search with another amount. */
export function ChangeButton({ offer, amount, onOpen, onSearch }: ChangeButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const field = useRef<AmountStepperHandle>(null);
  const close = () => setIsOpen(false);
  return (
    <>
      <ZNKTouchableWrapper
        onPress={() => {
          if (isOpen) return;
          onOpen();
          setIsOpen(true);
        }}
      >
        <View style={styles.opener}>
          <ZNKText variant="ui-small" style={styles.change}>
            {getText('ins_health_hcp_plan_list_change_title')}
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
      <ZNKModal
        isVisible={isOpen}
        onBackButtonPress={close}
        onBackdropPress={close}
        animationIn="slideInDown"
        animationOut="slideOutUp"
        style={styles.modal}
      >
        <View style={styles.panel}>
          <ModalHeader
            title={getText('ins_health_hcp_plan_list_change_search_title')}
            themeColor={color.brandKarvelBlue}
            onCloseButtonPress={close}
          />
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <ZNKText variant="title-3" style={styles.title}>
              {getText('ins_health_hcp_search_form_daily_cash_benefit_title')}
            </ZNKText>
            <CashBenefitField ref={field} offer={offer} firstAmount={amount} />
            <View style={styles.search}>
              <ZNKButton
                variant={ZNKButton.VARIANT.MAIN_CTA}
                smartKey="ins_health_hcp_search_form_search_button"
                onPress={() => {
                  onSearch(field.current?.commit() ?? amount);
                  close();
                }}
              />
            </View>
          </ScrollView>
        </View>
      </ZNKModal>
    </>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  opener: { padding: spacing.s },
  change: { ...typography.weightMedium, color: color.uiLightPrimary },
  modal: { margin: 0, justifyContent: 'flex-start' },
  panel: { maxHeight: '100%', backgroundColor: color.uiLightPrimary },
  content: { padding: spacing.m },
  title: { marginBottom: spacing.s },
  search: { marginTop: spacing.ml },
});
