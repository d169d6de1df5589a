import type { ComponentType } from 'react';
import { DocumentIcon } from '@/insurance/plan-detail/DocumentIcon';
import { ShieldIcon } from '@/insurance/shared/pictures/ShieldIcon';
import { HelpIcon } from '@/kits/common/pictures/HelpIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import type { TextKey } from '@/localisation/i18nFacade';
import { ModalRow } from './ModalRow';
import { type InsuredPlan, type PlanSection, PlanSectionModal } from './PlanSectionModal';

interface PlanSectionRowProps {
  section: PlanSection;
  plan: InsuredPlan;
  onOpen?: () => void;
}

/** Leads to a part of what is known of the plan. */
export const PlanSectionRow = ({ section, plan, onOpen }: PlanSectionRowProps) => (
  <ModalRow {...rows[section]} onOpen={onOpen}>
    {(close) => <PlanSectionModal {...plan} section={section} onClose={close} />}
  </ModalRow>
);

const rows: Record<PlanSection, { title: TextKey; Icon: ComponentType<PictureProps> }> = {
  coverage: { title: 'ins_itinerary_certificate_coverage', Icon: ShieldIcon },
  terms: { title: 'ins_itinerary_certificate_tnc', Icon: DocumentIcon },
  claim: { title: 'ins_itinerary_certificate_claim', Icon: HelpIcon },
};
