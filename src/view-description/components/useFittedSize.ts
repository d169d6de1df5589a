import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type LayoutChangeEvent } from 'react-native';
import type { PictureSize } from '@/platform/useResizedSource';
import { getResizedUrl } from '@/shared/images/CdnImage';

/** What every frame adds to its style. Not registered, since a browser would lay it under the styles of the node. */
export const frameStyle = { overflow: 'hidden', zIndex: 0 } as const;

interface FittingOptions {
  /** Whether the picture follows its frame. Else the first size that the frame gets is the one that counts. */
  isFollowing?: boolean;
  /** Called when the proportions are needed and the picture can't be read. */
  onFailure?: () => void;
}

/**
 * The size at which a picture fills its frame. Where the layout gives the frame one side only, the other one
 * follows from the proportions of the picture. Undefined until it is known.
 */
export function useFittedSize(
  imageUrl: string | undefined,
  { isFollowing = false, onFailure }: FittingOptions = {},
) {
  const [frame, setFrame] = useState<PictureSize>();
  const [natural, setNatural] = useState<PictureSize>();

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    if (width || height) setFrame((first) => (first && !isFollowing ? first : { width, height }));
  };

  const fail = useEffectEvent(() => onFailure?.());
  const isOpen = frame !== undefined && !(frame.width && frame.height);
  useEffect(() => {
    if (!isOpen || !imageUrl) return;
    let isCurrent = true;
    Image.getSize(
      getResizedUrl(imageUrl),
      (width, height) => isCurrent && setNatural({ width, height }),
      () => isCurrent && fail(),
    );
    return () => {
      isCurrent = false;
    };
  }, [isOpen, imageUrl]);

  return { size: frame && sizeWithin(frame, natural), onLayout };
}

function sizeWithin(frame: PictureSize, natural?: PictureSize): PictureSize | undefined {
  if (frame.width && frame.height) return frame;
  if (!natural?.width || !natural.height) return undefined;
  const scale = frame.width ? frame.width / natural.width : frame.height / natural.height;
  return { width: natural.width * scale, height: natural.height * scale };
}
