import { RowList } from '@/insurance/certificate/CertificateRow';
import type { PolicyRequest } from '@/insurance/certificate/certificateActions';
import { detailStyles } from '@/insurance/certificate/details/detailStyles';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKCardView } from '@/kits/znk';
import { AdditionalCoverageSheet } from './AdditionalCoverageSheet';
import { ModalRow } from './ModalRow';
import type { InsuredPlan } from './PlanSectionModal';
import { PlanSectionRow } from './PlanSectionRow';

interface CertificateCoverageCardProps extends PolicyRequest {
  plan: InsuredPlan;
  /** Whether the policy covers more than its plan. */
  hasAdditionalBenefit?: boolean;
  onOpenPlanCoverageModal?: () => void;
  onOpenTncModal?: () => void;
}

/** Leads to what a policy covers, and under which terms. */
export const CertificateCoverageCard = ({
  plan,
  insuranceBookingItemId,
  hasAdditionalBenefit,
  onOpenPlanCoverageModal,
  onOpenTncModal,
}: CertificateCoverageCardProps) => (
  <ZNKCardView style={detailStyles.card}>
    <RowList>
      <PlanSectionRow section="coverage" plan={plan} onOpen={onOpenPlanCoverageModal} />
      {hasAdditionalBenefit && (
        <ModalRow Icon={PlusIcon} title="ins_itinerary_certificate_additional_coverage">
          {(close) => (
            <AdditionalCoverageSheet
              insuranceBookingItemId={insuranceBookingItemId}
              onClose={close}
            />
          )}
        </ModalRow>
      )}
      <PlanSectionRow section="terms" plan={plan} onOpen={onOpenTncModal} />
    </RowList>
  </ZNKCardView>
);
