import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { validators } from '@/form-kit/validators';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { AmountStepperField, type AmountStepperHandle } from '../amount/AmountStepperField';
import { getCashGrid, type HealthFormData } from './healthForm';

interface CashBenefitFieldProps {
  offer: HealthFormData;
  firstAmount: number;
  ref: Ref<AmountStepperHandle>;
}

/** How much is paid for a day in hospital, with what the offer says about it. */
export const CashBenefitField = ({ offer, firstAmount, ref }: CashBenefitFieldProps) => (
  <>
    <Field
      ref={ref}
      name="dailyCashBenefit"
      component={AmountStepperField}
      defaultValue={firstAmount}
      rules={validators.required}
      {...getCashGrid(offer)}
      currency={offer.dailyCashBenefitMin?.currency}
      smartKey="ins_health_hcp_dcb"
      accessibilityLabel={getText('ins_health_hcp_search_form_daily_cash_benefit_title')}
    />
    {offer.dailyCashBenefitDescription ? (
      <View style={styles.note}>
        <ZNKText variant="ui-small">{offer.dailyCashBenefitDescription}</ZNKText>
      </View>
    ) : null}
  </>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  note: {
    marginTop: spacing.s,
    padding: spacing.s,
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
    borderColor: color.uiBluePrimary,
    backgroundColor: color.uiBlueLight,
  },
});
