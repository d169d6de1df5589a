import type { ComponentProps } from 'react';
import { Easing } from 'react-native';
import { KZSkeletonLoader } from '@/kits/kz';

type SpeedySkeletonProps = Pick<
  ComponentProps<typeof KZSkeletonLoader>,
  'width' | 'height' | 'style'
>;

const easing = Easing.bezier(0.17, 0.67, 0.83, 0.67);

export const SpeedySkeleton = (props: SpeedySkeletonProps) => (
  <KZSkeletonLoader {...props} easing={easing} />
);
