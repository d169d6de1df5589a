import type { ComponentProps } from 'react';
import { type ImageStyle, View } from 'react-native';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { ResizedImageBackground } from '@/shared/images/ResizedImageBackground';
import { frameStyle, useFittedSize } from './useFittedSize';

interface ImageContainerProps
  extends Omit<ComponentProps<typeof ResizedImageBackground>, 'source' | 'style' | 'id'>,
    Pick<NodeProps, 'id' | 'style'> {
  /** The address of the picture. */
  backgroundImage?: string;
}

/** Lays a picture behind its content. */
function ImageContainer({ backgroundImage, style, children, ...picture }: ImageContainerProps) {
  const { size, onLayout } = useFittedSize(backgroundImage);
  const { container } = style;
  // Until the picture fits, it is as large as what lies on it.
  const pictureSize = size ?? { width: container?.width, height: container?.height };
  return (
    <View style={[container, frameStyle]} onLayout={onLayout}>
      <ResizedImageBackground
        resizeMode="cover"
        {...picture}
        source={backgroundImage ? { uri: backgroundImage } : undefined}
        style={pictureSize as ImageStyle}
      >
        {children}
      </ResizedImageBackground>
    </View>
  );
}

export default withStyleProvider()(ImageContainer);
