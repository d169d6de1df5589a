import { TouchableOpacity } from 'react-native';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { NodeProps } from '@/platform/viewDescription/types';
import { vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';
import { AppComponentMap } from '../appComponentMap';

interface VntaImageProps extends NodeProps {
  rootTag?: number;
  imageUrl?: string;
  alt?: string;
}

/** A picture whose loading and taps the host hears of, when it can tell which picture it is. */
export function VntaImage({ style, ...rest }: VntaImageProps) {
  const { rootTag, id, imageUrl, alt } = rest;
  const notify = (interactionType: string) => {
    if (rootTag && id) vintrelEventNotifier.onNotify(rootTag, id, interactionType, { imageUrl });
  };
  // The host opens the picture, once.
  const open = useOpeningPress(() => notify('onImagePress'));
  if (!rootTag || !id || !imageUrl) return <AppComponentMap.Image {...rest} style={style} />;

  // In a row it is the touchable that shares the width.
  const { flex, ...container } = style.container ?? {};
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={alt}
      activeOpacity={1}
      delayPressIn={200}
      onPress={open}
      style={{ flex }}
    >
      <AppComponentMap.Image
        {...rest}
        style={{ container }}
        onLoadEnd={() => notify('onImageLoaded')}
      />
    </TouchableOpacity>
  );
}
