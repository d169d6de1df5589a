import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import {
  fetchInsurancePlanDetail,
  fetchInsurancePlanDetailEatsBundleDetail,
} from '@/insurance/shared/insurancePlanDetailActions';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { ModalHeader } from '@/shared/modals/ModalHeader';
import { QueryPage } from '@/shared/queries/QueryPage';

interface PlanModalProps {
  title: TextKey;
  insurancePlanId?: string | number;
  /** Of the meal that the plan came with. */
  insuranceBundleEatsId?: string | number;
  onClose: () => void;
  /** Draws what is known of the plan, or a part of it. */
  children: (detail: InsurancePlanDetailData) => ReactNode;
}

/** Fills a screen or a modal with a plan of which only the id is known. */
export function PlanModal({
  title,
  insurancePlanId,
  insuranceBundleEatsId,
  onClose,
  children,
}: PlanModalProps) {
  const fetchDetail = useInsuranceRequest(
    insuranceBundleEatsId ? fetchInsurancePlanDetailEatsBundleDetail : fetchInsurancePlanDetail,
  );
  const request = { insurancePlanId, insuranceBundleEatsId };
  const query = useQuery(['fetchInsurancePlanDetail', request], fetchDetail);
  return (
    <View style={styles.page}>
      <ModalHeader
        title={getText(title)}
        themeColor={appResources.color.brandKarvelBlue}
        onCloseButtonPress={onClose}
      />
      <View style={styles.body}>
        <QueryPage queries={[query]}>{children}</QueryPage>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightStain },
  body: { flex: 1, overflow: 'hidden' },
});
