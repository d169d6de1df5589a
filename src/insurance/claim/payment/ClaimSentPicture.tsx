import { page, shield, tint } from '@/insurance/shared/pictures/policyPage';
import { Illustration } from '@/kits/common/pictures/Illustration';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';

/** A policy, and a tick. */
export function ClaimSentPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[page, shield, tick]} />;
}

const tick = 'M67.5 68l4 4 7.5-7.5';
