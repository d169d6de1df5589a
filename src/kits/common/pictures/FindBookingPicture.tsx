import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** A ticket, and a magnifying glass. */
export function FindBookingPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[ticket, tearLine, texts, glass]} />;
}

const tint =
  'M22 23h52a6 6 0 0 1 6 6v23.5a17 17 0 0 0-24 16.5H22a6 6 0 0 1-6-6v-9a8 8 0 0 0 0-16v-9a6 6 0 0 1 6-6z';
const ticket = 'M56.5 64H17a6 6 0 0 1-6-6v-9a8 8 0 0 0 0-16v-9a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v27.1';
const tearLine = 'M31 18v6M31 30v6M31 42v6M31 54v6';
const texts = 'M41 31h24M41 41h24M41 51h12';
const glass = 'M72 61.5a5 5 0 1 0 0 10 5 5 0 0 0 0-10zM75.7 70.2l3.3 3.3';
