import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** A person with a headset, and a clock. */
export function AgentPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[head, headset, shoulders, clockHands]} />;
}

const tint =
  'M48 17a20 20 0 0 1 20 20v8.5a17 17 0 0 0-12 20V77H16V70a22 22 0 0 1 15-20A20 20 0 0 1 48 17z';
const head = 'M43 18a14 14 0 0 0-14 14v4a14 14 0 0 0 28 0v-4a14 14 0 0 0-14-14z';
const headset = 'M25 38v-6a18 18 0 0 1 36 0v6M25 31v8M61 31v8M61 39a12 12 0 0 1-11 9h-5';
const shoulders = 'M11 72a22 22 0 0 1 19-20M56 54.5a24 24 0 0 1 3 1.8M11 72h45';
const clockHands = 'M73 61v7l4.5 3';
