import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldsPage } from '@/insurance/claim/FieldsPage';
import { useClaimTracking } from '@/insurance/claim/useClaimTracking';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { ZNKHtmlText, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { NavigationOptionsArgument } from '@/shared/navigation/types';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ChooseBankAccount } from './ChooseBankAccount';
import type { AccountParams } from './paymentRecords';

/** Chooses the account on which somebody gets a share of the claim. */
function ClaimSelectPaymentScreen({ navigation }: NavigationProps) {
  const params = paramsOf<AccountParams>(navigation);
  const tracking = useClaimTracking('INSURANCE_CLAIM_PAYMENT_OUT_ADD_BANK_DETAIL_PAGE');
  const opened = useRef({ policy_id: params.policyId, benefit_name: params.benefitName });
  useEffect(() => {
    tracking.trackOpened(opened.current);
  }, [tracking]);

  return (
    <FieldsPage>
      <View style={styles.terms}>
        <ZNKText variant="title-3" accessibilityRole="header">
          {getText('ins_claim_select_payment_payment_condition')}
        </ZNKText>
        <ZNKHtmlText htmlText={params.bankAccountPage?.description} addLineBreaks={false} />
      </View>
      <ChooseBankAccount params={params} tracking={tracking} navigation={navigation} />
    </FieldsPage>
  );
}

export const InsuranceClaimSelectPayment = Object.assign(wrapScreen(ClaimSelectPaymentScreen), {
  navigationOptions: ({ navigation }: NavigationOptionsArgument) => ({
    title: navigation.getParam<string | undefined>('name'),
  }),
  trackedParams: ['specId', 'policyId', 'benefitName'],
});

const { spacing } = appResources;

const styles = StyleSheet.create({
  terms: { gap: spacing.xs },
});
