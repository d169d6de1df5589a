import type { ComponentProps } from 'react';
import { ImageBackground } from 'react-native';
import { resizeImage } from '@/kits/znk';
import { resizeImageByUrl } from './resizeImageByUrl';

const ResizingBackground = resizeImage(ImageBackground);

/** A remote picture behind other content, loaded at the size at which it is drawn. */
export function ResizedImageBackground(
  props: Omit<ComponentProps<typeof ResizingBackground>, 'resizeUri'>,
) {
  return <ResizingBackground {...props} resizeUri={resizeImageByUrl} />;
}

export { resizeImageByUrl as getResizedUrl };
