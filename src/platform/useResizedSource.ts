import { useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageURISource,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
} from 'react-native';
import { isiOS } from './operatingSystem';

/**
 * What to draw before the address is known. An iPhone reports a source without an address as a picture that failed,
 * and Android's `Image` throws on an empty list.
 */
const noPictureYet = (): ImageSourcePropType => (isiOS() ? [] : {});

export interface PictureSize {
  width: number;
  height: number;
}

export interface ResizableProps {
  source?: ImageSourcePropType;
  style?: StyleProp<{ width?: unknown; height?: unknown }>;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Gives the address of a copy that fits the size at which the picture is drawn. */
  resizeUri?: (address: string, size: PictureSize) => string;
}

export const addressOf = (source?: ImageSourcePropType) =>
  source && typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/**
 * The source that fits the drawn size. Where the style doesn't tell that size, the address waits for the
 * layout, so that no picture is fetched twice.
 */
export function useResizedSource({ source, style, onLayout, resizeUri }: ResizableProps) {
  const [measured, setMeasured] = useState<PictureSize>();

  const address = addressOf(source);
  if (!resizeUri || !address) return { source, onLayout };

  const sized = (size: PictureSize) => ({
    ...(source as ImageURISource),
    uri: resizeUri(address, size),
  });
  const { width, height } = StyleSheet.flatten(style) ?? {};
  if (typeof width === 'number' && typeof height === 'number') {
    return { source: sized({ width, height }), onLayout };
  }
  return {
    source: measured ? sized(measured) : noPictureYet(),
    onLayout: (event: LayoutChangeEvent) => {
      const { width, height } = event.nativeEvent.layout;
      if (width !== measured?.width || height !== measured.height) setMeasured({ width, height });
      onLayout?.(event);
    },
  };
}
