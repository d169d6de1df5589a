import { page, shield, tint } from '@/insurance/shared/pictures/policyPage';
import { Illustration } from '@/kits/common/pictures/Illustration';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A policy, and a clock. */
export function NoClaimPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[page, shield, hands]} />;
}

const hands = 'M73 62v6.5l4 2.5';
