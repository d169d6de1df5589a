import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** Two server units with an exclamation mark. */
export function ServerErrorPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[units, lights, stand, exclamationMark]} />;
}

const tint =
  'M22 17h52a6 6 0 0 1 6 6v29.5a17 17 0 0 0-23.7 12.5H22a6 6 0 0 1-6-6V23a6 6 0 0 1 6-6z';
const units =
  'M17 12h52a6 6 0 0 1 6 6v10a6 6 0 0 1-6 6H17a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6z' +
  'M58 60H17a6 6 0 0 1-6-6V44a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v7.1';
const lights = 'M21 23h.01M28 23h.01M44 23h21M21 49h.01M28 49h.01M44 49h9';
const stand = 'M43 60v16M27 76h25';
const exclamationMark = 'M73 62v7M73 74h.01';
