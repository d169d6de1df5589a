import { useEffect, useState } from 'react';
import {
  type DimensionValue,
  Image,
  type ImageResizeMode,
  type ImageStyle,
  PixelRatio,
  type StyleProp,
  StyleSheet,
} from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { ZNKImage, type ZNKImageProps } from '@/platform/ZNKImage';
import { getContentProviderImageUrl, type ImageQuery } from './imageProviderUrls';
import { BORDER_RADIUS_ROUNDED } from './itemLayers';

type ImageVariant = 'rounded' | 'circle' | 'top-rounded';

const { default: radius } = appResources.border.radius;

const variantStyles: Record<ImageVariant, ImageStyle> = {
  rounded: { borderRadius: radius },
  circle: { borderRadius: BORDER_RADIUS_ROUNDED },
  'top-rounded': { borderTopLeftRadius: radius, borderTopRightRadius: radius },
};

const resizeModes: Record<string, ImageResizeMode> = {
  contain: 'contain',
  cover: 'cover',
  fill: 'stretch',
};

interface WidgetImageProps
  extends Omit<ZNKImageProps, 'source' | 'src' | 'width' | 'height' | 'resizeUri' | 'style'> {
  src?: string;
  /** A share of the parent's width, or points. Of one side alone the other follows by the picture's own ratio. */
  width?: DimensionValue;
  height?: DimensionValue;
  objectFit?: 'contain' | 'cover' | 'fill';
  /** What else to ask the picture's service for, or another size than the drawn one. */
  imgixQuery?: ImageQuery;
  variant?: ImageVariant;
  style?: StyleProp<ImageStyle>;
}

/** A side in points, or nothing where only the layout knows it. */
const pointsOf = (side: DimensionValue | undefined) =>
  typeof side === 'number' && side > 0 ? side : undefined;

const pixelsOf = (points = 0) => PixelRatio.getPixelSizeForLayoutSize(points);

/** Width by height of the picture at an address, once it is known. */
function useNaturalRatio(address: string | undefined): number | undefined {
  const [known, setKnown] = useState<{ address: string; ratio: number }>();
  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    const keep = (width: number, height: number) => {
      if (isWanted && width > 0 && height > 0) setKnown({ address, ratio: width / height });
    };
    // A picture that can't be read has no size, and nothing to show either.
    Image.getSize(address, keep, () => {});
    return () => {
      isWanted = false;
    };
  }, [address]);
  return known?.address === address ? known?.ratio : undefined;
}

/** A picture of the merchandising backend, asked for in the size in which the device draws it. */
export function WidgetImage({ src, ...rest }: WidgetImageProps) {
  return src ? <SizedImage {...rest} src={src} /> : null;
}

function SizedImage({
  src,
  width,
  height,
  objectFit,
  imgixQuery,
  variant,
  style,
  ...rest
}: WidgetImageProps & { src: string }) {
  const addressFor = (size: { width?: number; height?: number }) => {
    const [w, h] = [pixelsOf(size.width), pixelsOf(size.height)];
    const query = imgixQuery && { w, h, ...imgixQuery };
    return getContentProviderImageUrl(src, undefined, w, h, query).src;
  };

  const [widthInPoints, heightInPoints] = [pointsOf(width), pointsOf(height)];
  const lacksWidth = heightInPoints !== undefined && width === undefined;
  const lacksHeight = widthInPoints !== undefined && height === undefined;
  const ratio = useNaturalRatio(
    lacksWidth || lacksHeight
      ? addressFor({ width: widthInPoints, height: heightInPoints })
      : undefined,
  );

  let size: ImageStyle = { width, height };
  if (lacksWidth) size = { width: ratio && heightInPoints * ratio, height };
  else if (lacksHeight) size = { width, height: ratio && widthInPoints / ratio };
  else if (width === undefined && height === undefined) size = styles.fill;

  return (
    <ZNKImage
      {...rest}
      source={{ uri: src }}
      resizeUri={(_address, drawnSize) => addressFor(drawnSize)}
      resizeMode={objectFit && resizeModes[objectFit]}
      style={[variant && variantStyles[variant], size, style]}
    />
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
