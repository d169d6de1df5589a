import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** An hourglass, and a clock. */
export function LongWaitPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[frame, glass, sand, clockHands]} />;
}

const tint = 'M24 17h44v10L54 45l6 8a17 17 0 0 0-4 24H24V67l14-22-14-18z';
const frame = 'M15 12h52M15 72h41';
const glass = 'M20 12v10c0 10 14 13 14 20S20 52 20 62v10M62 12v10c0 10-14 13-14 20 0 4 5 7 9 10.5';
const sand = 'M30 26h22M41 42v12M30 66a12 9 0 0 1 22 0z';
const clockHands = 'M73 61v7l4.5 3';
