import { type ReactNode, useState } from 'react';
import { ZNKImage } from '@/kits/znk';
import type { ZNKImageProps } from '@/platform/ZNKImage';

interface ImageOrFallbackProps extends Omit<ZNKImageProps, 'onError'> {
  /** Takes the place of a picture that can't be loaded. */
  fallbackComponent: ReactNode;
}

export function ImageOrFallback({ fallbackComponent, ...image }: ImageOrFallbackProps) {
  const [hasFailed, setHasFailed] = useState(false);
  return hasFailed ? fallbackComponent : <ZNKImage {...image} onError={() => setHasFailed(true)} />;
}
