import { Illustration } from './Illustration';
import type { PictureProps } from './PictureProps';

/** A page of text, and a magnifying glass. */
export function NothingFoundPicture(props: PictureProps) {
  return <Illustration {...props} tint={tint} lines={[page, texts, glass]} />;
}

const tint = 'M31 17h32a6 6 0 0 1 6 6v28.5A17 17 0 0 0 58.6 77H31a6 6 0 0 1-6-6V23a6 6 0 0 1 6-6z';
const page = 'M56.5 72H26a6 6 0 0 1-6-6V18a6 6 0 0 1 6-6h32a6 6 0 0 1 6 6v35.6';
const texts = 'M31 27h22M31 39h22M31 51h14';
const glass = 'M72 61.5a5 5 0 1 0 0 10 5 5 0 0 0 0-10zM75.7 70.2l3.3 3.3';
