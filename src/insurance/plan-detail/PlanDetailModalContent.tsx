import { StyleSheet, View } from 'react-native';
import { fetchInsurancePlanDetail } from '@/insurance/shared/insurancePlanDetailActions';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ModalHeader } from '@/shared/modals/ModalHeader';
import { QueryPage } from '@/shared/queries/QueryPage';
import { LaterPage } from '@/shared/screens/LaterPage';

interface PlanDetailModalContentProps {
  insurancePlanId?: string | number;
  onCloseButtonPress: () => void;
}

/** What a plan covers, for a full-screen modal of its caller. */
export function PlanDetailModalContent({
  insurancePlanId,
  onCloseButtonPress,
}: PlanDetailModalContentProps) {
  const fetchDetail = useInsuranceRequest(fetchInsurancePlanDetail);
  const query = useQuery(['fetchInsurancePlanDetail', { insurancePlanId }], fetchDetail);
  return (
    <View style={styles.page}>
      <ModalHeader
        title={getText('ins_modal_plan_detail_title')}
        themeColor={appResources.color.brandKarvelBlue}
        onCloseButtonPress={onCloseButtonPress}
      />
      <View style={styles.body}>
        <QueryPage queries={[query]}>{() => <LaterPage />}</QueryPage>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  body: { flex: 1, overflow: 'hidden' },
});
