import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  ROUTE_INSURANCE,
  ROUTE_INSURANCE_AUTO_PLAN_LIST,
  ROUTE_INSURANCE_CANCER_PLAN_LIST,
  ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_PLAN_LIST,
  ROUTE_INSURANCE_TERM_LIFE_FORM_V2,
} from '@/insurance/root/insuranceRouteNames';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { ZNKButton, ZNKImage, ZNKText, ZNKTray } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isOwn, useCustomer } from '@/platform/customer';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { DetailCard } from './DetailCard';
import type {
  TelemarketingCustomerDetail,
  TelemarketingSubmissionResponse,
} from './telemarketingLead';

/** The screens that offer a call. */
const hostRoutes: string[] = [
  ROUTE_INSURANCE_AUTO_PLAN_LIST,
  ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_PLAN_LIST,
  ROUTE_INSURANCE_CANCER_PLAN_LIST,
  ROUTE_INSURANCE_TERM_LIFE_FORM_V2,
];

interface StackState {
  index: number;
  routes: { name: string }[];
}

/** Leaves out the screens under the present one that asked for the call, or could have done so. */
const withoutOldHosts = (state: StackState) => {
  const earlier = state.routes.slice(0, -1).filter(({ name }) => !hostRoutes.includes(name));
  const routes = [...earlier, ...state.routes.slice(-1)];
  return { type: 'RESET', payload: { ...state, routes, index: routes.length - 1 } };
};

interface TelemarketingResult {
  submissionResponse?: TelemarketingSubmissionResponse;
  customerDetail?: TelemarketingCustomerDetail;
  /** The mark of whoever sent it. */
  sender?: string;
}

/**
 * Tells a screen's customer that an agent will call, once the screen is opened anew with a lead's result. A screen that
 * shows it must list its `trackedParams`: the result holds the customer's name and how to reach them.
 */
export function TelemarketingSuccessTray() {
  const { dispatch, navigate, state } = useNavigationCompat();
  const { submissionResponse, customerDetail, sender }: TelemarketingResult = state.params ?? {};
  const isSendersOwn = isOwn(sender, useCustomer());
  const [isVisible, setIsVisible] = useState(submissionResponse?.status === 'SUCCESS');

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it first appears.
  useEffect(() => {
    if (isVisible) dispatch(withoutOldHosts);
  }, []);

  if (!submissionResponse || !customerDetail) return null;
  const close = () => setIsVisible(false);
  return (
    <ZNKTray
      isVisible={isVisible && isSendersOwn}
      title={submissionResponse.successInfo?.title}
      withCloseButton
      onDismiss={close}
      component={LeadResult}
      submissionResponse={submissionResponse}
      customerDetail={customerDetail}
      onGoHome={() => {
        close();
        navigate(ROUTE_INSURANCE);
      }}
    />
  );
}

interface LeadResultProps extends Required<Omit<TelemarketingResult, 'sender'>> {
  onGoHome: () => void;
}

function LeadResult({
  submissionResponse: { successInfo, providerDetail },
  customerDetail: { contactDetail, contactPreference },
  onGoHome,
}: LeadResultProps) {
  const { name, email, phone } = contactDetail;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.row}>
        {successInfo?.image ? (
          <ZNKImage source={{ uri: successInfo.image }} resizeMode="contain" style={styles.image} />
        ) : (
          <View style={styles.image} />
        )}
        <ZNKText variant="ui-small" style={styles.message}>
          {successInfo?.notifMessage}
        </ZNKText>
      </View>
      <ZNKText variant="ui-tiny" ink="secondary">
        {successInfo?.notifDescription}
      </ZNKText>
      <DetailCard
        Icon={HeadsetIcon}
        title={getText('ins_telemarketing_success_tray_provider_contact_detail_title')}
        rows={[
          {
            label: getText(
              'ins_telemarketing_success_tray_provider_contact_detail_phone_number_label',
            ),
            value: providerDetail?.contactNumber,
          },
        ]}
        note={providerDetail?.commitmentContact}
      />
      <DetailCard
        Icon={PersonIcon}
        title={getText('ins_telemarketing_success_tray_customer_contact_detail_title')}
        rows={[
          {
            label: getText('ins_telemarketing_success_tray_customer_contact_detail_name_label'),
            value: name,
          },
          {
            label: getText('ins_telemarketing_success_tray_customer_contact_detail_email_label'),
            value: email,
          },
          {
            label: getText(
              'ins_telemarketing_success_tray_customer_contact_detail_phone_number_label',
            ),
            value: `${phone?.countryCode ?? ''}${phone?.phoneNumber ?? ''}`,
          },
          {
            label: getText(
              'ins_telemarketing_success_tray_customer_contact_detail_preference_label',
            ),
            value: contactPreference?.label ?? '-',
          },
        ]}
      />
      <View style={styles.button}>
        <ZNKButton
          variant={ZNKButton.VARIANT.MAIN_CTA}
          text={getText('ins_telemarketing_success_tray_back_to_home_button')}
          onPress={onGoHome}
        />
      </View>
    </ScrollView>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  content: { padding: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.xs },
  image: { width: 64, height: 64, marginRight: spacing.s },
  message: { flex: 1 },
  button: { marginTop: spacing.l },
});
