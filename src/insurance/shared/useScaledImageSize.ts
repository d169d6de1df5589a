import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { getResizedUrl } from '@/shared/images/CdnImage';

interface SizeRequest {
  url: string;
  /** One of the two: the other side follows from the proportions. */
  width?: number;
  height?: number;
}

/** Large enough to tell the proportions. */
const SAMPLE_WIDTH = 30;

/** Finds the size of a picture of which only one side is known. */
export function getScaledImageSize(
  { url, width = 0, height = 0 }: SizeRequest,
  onSize: (width: number, height: number) => void,
  onError?: (error: unknown) => void,
): void {
  Image.getSize(
    getResizedUrl(url, { width: SAMPLE_WIDTH }),
    (naturalWidth, naturalHeight) => {
      if (width) onSize(width, (width / naturalWidth) * naturalHeight);
      else onSize((height / naturalHeight) * naturalWidth, height);
    },
    onError,
  );
}

/** The size of a logo of this height. Until its proportions are known it has no width, and so doesn't show. */
export function useScaledImageSize(url: string | undefined, height: number) {
  const [size, setSize] = useState({ width: 0, height });
  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    getScaledImageSize({ url, height }, (width) => isCurrent && setSize({ width, height }));
    return () => {
      isCurrent = false;
    };
  }, [url, height]);
  return size;
}
