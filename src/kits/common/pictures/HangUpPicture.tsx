import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** A phone with a call on it, and a cross. */
export function HangUpPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[phone, speaker, receiver, cross]} />;
}

const tint = 'M31 13h32a6 6 0 0 1 6 6v32.5a17 17 0 0 0-9 26.5H31a6 6 0 0 1-6-6V19a6 6 0 0 1 6-6z';
const phone = 'M57 74H26a6 6 0 0 1-6-6V14a6 6 0 0 1 6-6h32a6 6 0 0 1 6 6v37.5';
const speaker = 'M38 15h8M39 67h6';
const receiver =
  'M33 30h5l3 7-3.5 3a18 18 0 0 0 8.5 8.5l3-3.5 6 2.5v5a3 3 0 0 1-3 3A24 24 0 0 1 30 33a3 3 0 0 1 3-3z';
const cross = 'M69 64l8 8M77 64l-8 8';
