/*
 * Shows the coverage of a plan in a full-screen modal, where the close buttons of the modal and of
 * its content both call the same onClose, so the parent owns the visibility.
 */
import { PlanDetailModalContent } from '@/insurance/plan-detail/PlanDetailModalContent';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';

interface CoverageModalProps {
  isVisible: boolean;
  insurancePlanId?: string | number;
  onClose: () => void;
}

/** Shows what a plan covers above the booking page. */
export const CoverageModal = ({ isVisible, insurancePlanId, onClose }: CoverageModalProps) => (
  <FullScreenModal isVisible={isVisible} onCloseButtonPress={onClose}>
    <PlanDetailModalContent insurancePlanId={insurancePlanId} onCloseButtonPress={onClose} />
  </FullScreenModal>
);
