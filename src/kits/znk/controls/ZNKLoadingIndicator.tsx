import { DotWave, type DotWaveProps } from '@/kits/common/motion/DotWave';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const { timing } = R.animation;

interface ZNKLoadingIndicatorProps
  extends Omit<DotWaveProps, 'color' | 'gap' | 'stepDuration' | 'stagger'> {
  color?: string;
}

export function ZNKLoadingIndicator({ color, ...rest }: ZNKLoadingIndicatorProps) {
  const { tintPrimary } = useTheme();
  return (
    <DotWave
      {...rest}
      color={color || tintPrimary}
      stepDuration={timing.normal}
      stagger={timing.instant}
    />
  );
}
