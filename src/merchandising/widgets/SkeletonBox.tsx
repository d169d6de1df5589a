import { ShimmerBox, type ShimmerBoxProps } from '@/kits/common/motion/ShimmerBox';
import { useTheme } from '@/kits/znk';

/** Stands where a part of a widget is still loading, in the theme's colour. */
export const SkeletonBox = (props: Pick<ShimmerBoxProps, 'width' | 'height'>) => (
  <ShimmerBox {...props} color={useTheme().lightStain} />
);
