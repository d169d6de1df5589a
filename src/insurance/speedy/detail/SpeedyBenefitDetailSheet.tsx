import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { ACTION_CATEGORY } from '@/insurance/shared/insuranceTrackingNames';
import { fetchInsuranceSpeedyDetail } from '@/insurance/shared/speedyCheckoutActions';
import { useQuery } from '@/insurance/shared/useQuery';
import { SheetHeader } from '@/insurance/speedy/SheetHeader';
import { useSpeedyCheckoutV2Tracking } from '@/insurance/speedy/SpeedyCheckoutV2Tracking';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { QVNFullScreenModal } from '@/shared/modals/QVNFullScreenModal';
import { QueryPage } from '@/shared/queries/QueryPage';
import { BenefitDetail } from './BenefitDetail';
import type { SpeedyDetailFooterProps } from './SpeedyDetailFooter';

interface SheetContentProps {
  title?: string;
  subTitle?: string;
  onClose: () => void;
  specId?: string | number;
  insurancePlanId?: string | number;
  /** What all events of the sheet tell of the plan. */
  trackingDetailSpec: object;
  footer: SpeedyDetailFooterProps;
  /** What opens above the sheet: an iPhone shows nothing that opens beside it. */
  children?: ReactNode;
}

interface SpeedyBenefitDetailSheetProps extends SheetContentProps {
  isVisible: boolean;
  /** The sheet has gone. */
  onHide?: () => void;
}

/** All about one plan. Each time it opens it asks anew. */
export const SpeedyBenefitDetailSheet = ({
  isVisible,
  onHide,
  ...content
}: SpeedyBenefitDetailSheetProps) => (
  <QVNFullScreenModal
    isVisible={isVisible}
    onModalHide={onHide}
    themeColor={appResources.color.brandKarvelBlue}
    onCloseButtonPress={content.onClose}
  >
    <SheetContent key={content.insurancePlanId} {...content} />
  </QVNFullScreenModal>
);

function SheetContent({
  title,
  subTitle,
  onClose,
  specId = '',
  insurancePlanId = '',
  trackingDetailSpec,
  footer,
  children,
}: SheetContentProps) {
  const tracking = useSpeedyCheckoutV2Tracking();
  const request = { specId, insurancePlanId, currency: UserProviderModule.getCurrency() };
  const query = useQuery(
    ['speedy-plan-detail', request],
    useInsuranceRequest(fetchInsuranceSpeedyDetail),
    {
      onSuccess() {
        tracking.trackBenefitDetailLoad(trackingDetailSpec);
        tracking.trackBenefitTab(ACTION_CATEGORY.SPEEDY_BENEFIT_COVERAGE_TAB, trackingDetailSpec);
      },
    },
  );
  return (
    <View style={styles.sheet}>
      <SheetHeader
        title={title || getText('ins_speedy_detail_page_title')}
        subtitle={subTitle}
        onClose={onClose}
      />
      <View style={styles.body}>
        <QueryPage queries={[query]}>
          {(detail) => (
            <BenefitDetail
              detail={detail}
              footer={footer}
              trackingDetailSpec={trackingDetailSpec}
            />
          )}
        </QueryPage>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  body: { flex: 1, overflow: 'hidden' },
});
