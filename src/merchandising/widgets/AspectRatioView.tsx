import { View, type ViewProps } from 'react-native';

/** Width by height of a text such as "16:9", when it gives two positive numbers. */
export function parseRatio(ratio = ''): number | undefined {
  const [width, height] = ratio.split(':').map(Number);
  return width > 0 && height > 0 ? width / height : undefined;
}

/** As high as the ratio wants a picture of this width; a square where it isn't one. */
export const getHeightFromRatio = (width: number, ratio: string) =>
  width / (parseRatio(ratio) ?? 1);

interface AspectRatioViewProps extends ViewProps {
  /** Such as "16:9". */
  ratio?: string;
}

/** A box as wide as its place, and as high as its ratio wants. */
export const AspectRatioView = ({ ratio, style, ...rest }: AspectRatioViewProps) => (
  <View {...rest} style={[{ aspectRatio: parseRatio(ratio) }, style]} />
);
