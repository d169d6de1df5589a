import { useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageURISource,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
} from 'react-native';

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

  const sized = (size?: PictureSize) => ({
    ...(source as ImageURISource),
    uri: size && resizeUri(address, size),
  });
  const { width, height } = StyleSheet.flatten(style) ?? {};
  if (typeof width === 'number' && typeof height === 'number') {
    return { source: sized({ width, height }), onLayout };
  }
  return {
    source: sized(measured),
    onLayout: (event: LayoutChangeEvent) => {
      const { width, height } = event.nativeEvent.layout;
      if (width !== measured?.width || height !== measured.height) setMeasured({ width, height });
      onLayout?.(event);
    },
  };
}
