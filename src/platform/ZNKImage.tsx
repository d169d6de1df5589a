import { I18nManager, Image, type ImageProps, type ImageStyle, type StyleProp } from 'react-native';
import { addressOf, type ResizableProps, useResizedSource } from './useResizedSource';

/** The style of a picture that shows a direction, turned around where the layout runs right to left. */
export const flipOnRTL = (style?: StyleProp<ImageStyle>): StyleProp<ImageStyle> =>
  I18nManager.getConstants().isRTL ? [style, { transform: [{ scaleX: -1 }] }] : style;

export interface ZNKImageProps
  extends Omit<ImageProps, 'source'>,
    Pick<ResizableProps, 'resizeUri'> {
  source?: ImageProps['source'];
  flipOnRTL?: boolean;
}

/** Draws a remote or a packaged picture. */
export function ZNKImage({
  source,
  style,
  onLayout,
  resizeUri,
  flipOnRTL: isFlipped = false,
  ...rest
}: ZNKImageProps) {
  // The platform takes an empty address for a mistake.
  const given = addressOf(source) === '' ? undefined : source;
  const resized = useResizedSource({ source: given, style, onLayout, resizeUri });
  return <Image {...rest} {...resized} style={isFlipped ? flipOnRTL(style) : style} />;
}
