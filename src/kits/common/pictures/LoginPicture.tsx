import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** A person on a card, with a key. */
export function LoginPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[card, person, key]} />;
}

const tint =
  'M22 17h52a6 6 0 0 1 6 6v29.5a17 17 0 0 0-23.7 12.5H22a6 6 0 0 1-6-6V23a6 6 0 0 1 6-6z';
const card = 'M58 60H17a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v33.1';
const person = 'M43 21a8 8 0 1 0 0 16 8 8 0 0 0 0-16zM27 51a16 11 0 0 1 32 0';
const key = 'M70 65a3 3 0 1 0 0 6 3 3 0 0 0 0-6zM73 68h6M77 68v3';
