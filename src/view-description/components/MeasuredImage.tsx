import { type ImageStyle, View } from 'react-native';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CdnImage, type CdnImageProps } from '@/shared/images/CdnImage';
import { frameStyle, useFittedSize } from './useFittedSize';

export interface MeasuredImageProps
  extends Omit<CdnImageProps, 'source' | 'style' | 'id' | 'onError'>,
    Pick<NodeProps, 'id' | 'style' | 'children'> {
  imageUrl?: string;
  /** Called when there is nothing to show. */
  onError?: () => void;
}

/** A picture as large as its style or its surroundings say. Where they leave a side open, it keeps its proportions. */
export function MeasuredImage({
  imageUrl,
  alt,
  style,
  onError,
  children,
  ...picture
}: MeasuredImageProps) {
  const { size, onLayout } = useFittedSize(imageUrl, { onFailure: onError });
  const { container } = style;
  const hasStyledSize = Boolean(container?.width && container.height);

  const draw = (pictureStyle: ImageStyle) => (
    <CdnImage
      // Another size is another copy of the picture.
      key={`${pictureStyle.width} x ${pictureStyle.height}`}
      accessible
      accessibilityLabel={alt}
      {...picture}
      source={imageUrl ? { uri: imageUrl } : undefined}
      style={pictureStyle}
      onError={onError}
    />
  );
  if (hasStyledSize) return draw(container as ImageStyle);
  return (
    <View style={[container, frameStyle]} onLayout={onLayout}>
      {size && draw(size)}
    </View>
  );
}

export default withStyleProvider()(MeasuredImage);
