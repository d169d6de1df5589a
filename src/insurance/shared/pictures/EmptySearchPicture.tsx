import { Illustration } from '@/kits/common/pictures/Illustration';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { page, shield, tint } from './policyPage';

/** A policy, and a magnifying glass. */
export function EmptySearchPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[page, shield, glass]} />;
}

const glass = 'M72 61.5a5 5 0 1 0 0 10 5 5 0 0 0 0-10zM75.7 70.2l3.3 3.3';
