import type { ComponentProps } from 'react';
import { Image } from 'react-native';
import { resizeImage } from '@/kits/znk';
import { resizeImageByUrl } from './resizeImageByUrl';

const ResizedImage = resizeImage(Image);

export type CdnImageProps = Omit<ComponentProps<typeof ResizedImage>, 'resizeUri'>;

/** A remote picture, loaded at the size at which it is drawn. */
export function CdnImage(props: CdnImageProps) {
  return <ResizedImage {...props} resizeUri={resizeImageByUrl} />;
}

export { resizeImageByUrl as getResizedUrl };
