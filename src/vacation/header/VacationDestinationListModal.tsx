import type { CompatNavigation } from '@/shared/navigation/types';

interface VacationDestinationListModalProps {
  navigation: CompatNavigation;
  isVisible: boolean;
  onClose: () => void;
}

export const VacationDestinationListModal = (_: VacationDestinationListModalProps) => null;
