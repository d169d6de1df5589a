import { ZNKContainer } from '@/kits/znk';
import { InsurancePlanDetailView } from './InsurancePlanDetailView';
import { PlanModal } from './PlanModal';

interface PlanDetailModalContentProps {
  insurancePlanId?: string | number;
  onCloseButtonPress: () => void;
}

/** What a plan covers, for a full-screen modal above its booking: selecting it there only leads back. */
export const PlanDetailModalContent = ({
  insurancePlanId,
  onCloseButtonPress,
}: PlanDetailModalContentProps) => (
  <ZNKContainer>
    <PlanModal
      title="ins_modal_plan_detail_title"
      insurancePlanId={insurancePlanId}
      onClose={onCloseButtonPress}
    >
      {(detail) => (
        <InsurancePlanDetailView insurancePlanDetail={detail} onSelect={onCloseButtonPress} />
      )}
    </PlanModal>
  </ZNKContainer>
);
