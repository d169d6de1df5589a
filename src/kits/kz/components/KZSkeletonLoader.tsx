import {
  type DimensionValue,
  type EasingFunction,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { Shimmer } from '@/kits/common/motion/Shimmer';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';

const looks = {
  light: { surface: '#c1c4c6', light: '#ffffff' },
  dark: { surface: '#4f5254', light: '#c1c4c6' },
};

interface KZSkeletonLoaderProps {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  /** Of the light that sweeps over it. It must stay the same from one drawing to the next. */
  easing?: EasingFunction;
  testID?: string;
}

/** Stands where content is still loading. */
export function KZSkeletonLoader({
  width = '100%',
  height = '100%',
  style,
  easing,
  testID,
}: KZSkeletonLoaderProps) {
  const { activeTheme, KZPrimitives } = useKZTheme();
  const { skeletonEasing } = useKZDetails();
  const look = activeTheme === 'dark' ? looks.dark : looks.light;
  return (
    <View
      testID={testID}
      style={[
        {
          width,
          height,
          overflow: 'hidden',
          borderRadius: KZPrimitives.KZRadius.md,
          backgroundColor: look.surface,
        },
        style,
      ]}
    >
      <Shimmer
        color={look.light}
        easing={easing ?? skeletonEasing}
        initialWidth={typeof width === 'number' ? width : undefined}
        testID={testID && `${testID}-AnimatedLinearGradient`}
      />
    </View>
  );
}
