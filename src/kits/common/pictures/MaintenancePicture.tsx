import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** A page with a gear and a clock. */
export function MaintenancePicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[page, titleBar, gear, clockHands]} />;
}

const tint = 'M22 17h52a6 6 0 0 1 6 6v29.5a17 17 0 0 0-24 16.5H22a6 6 0 0 1-6-6V23a6 6 0 0 1 6-6z';
const page = 'M56.5 64H17a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v33.1';
const titleBar = 'M11 25h64M19 18.5h.01M25 18.5h.01M31 18.5h.01';
const gear =
  'M38.1 35.3l.8-3.6h4.2l.8 3.6 1.5.7 3.2-2.1 3 3-2.1 3.2.7 1.5 3.6.8v4.2l-3.6.8-.7 1.5 2.1 3.2-3 3' +
  '-3.2-2.1-1.5.7-.8 3.6h-4.2l-.8-3.6-1.5-.7-3.2 2.1-3-3 2.1-3.2-.7-1.5-3.6-.8v-4.2l3.6-.8.7-1.5' +
  '-2.1-3.2 3-3 3.2 2.1z' +
  'M37.4 44.5a3.6 3.6 0 1 0 7.2 0 3.6 3.6 0 1 0-7.2 0z';
const clockHands = 'M73 61v7l4.5 3';
