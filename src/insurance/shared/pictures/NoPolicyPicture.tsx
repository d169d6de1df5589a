import { Illustration } from '@/kits/common/pictures/Illustration';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { page, shield, tint } from './policyPage';

/** A policy, and a cross. */
export function NoPolicyPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[page, shield, cross]} />;
}

const cross = 'M69 64l8 8M77 64l-8 8';
