import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** A cloud with a wireless signal and a cross. */
export function NoConnectionPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[cloud, signal, cross]} />;
}

const tint =
  'M56 68H29.5a13.5 13.5 0 0 1 0-27A19.5 19.5 0 0 1 68.4 38.7 14.5 14.5 0 0 1 80.5 52.7 17 17 0 0 0 56 68z';
const cloud =
  'M56.8 63H24.5a13.5 13.5 0 0 1 0-27A19.5 19.5 0 0 1 63.4 33.7 14.5 14.5 0 0 1 75.2 51.1';
const signal = 'M31.3 40.3a18 18 0 0 1 25.4 0M37.4 47a9.3 9.3 0 0 1 13.2 0M44 54h.01';
const cross = 'M68.8 63.8l8.4 8.4M77.2 63.8l-8.4 8.4';
