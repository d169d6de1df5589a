import { ZNKBreadCrumb } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

const steps = [
  'ins_claim_breadcrumb_1',
  'ins_claim_breadcrumb_2',
  'ins_claim_breadcrumb_3',
] as const;

/** The way to a claim, from the benefit to the money. `active` counts from 0. */
export const ClaimSteps = ({ active }: { active: number }) => (
  <ZNKBreadCrumb
    positionVariant={ZNKBreadCrumb.VARIANT.HORIZONTAL}
    events={steps.map((step) => getText(step))}
    activeEventIndex={active}
  />
);
