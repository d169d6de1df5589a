/*
 * Draws the shared dot wave with the kit's own gap and timings, and in its primary colour unless
 * the caller gives another.
 */
import { DotWave, type DotWaveProps } from '@/kits/common/motion/DotWave';
import { useKZDetails } from '../theme/useKZDetails';
import { useKZTheme } from '../theme/useKZTheme';

/**
 * The omitted props are not the caller's to choose; the gap and both timings are set after `rest`.
 */
interface KZDotLoaderProps
  extends Omit<DotWaveProps, 'color' | 'count' | 'gap' | 'stepDuration' | 'stagger'> {
  color?: string;
}

/** Shows that something is on its way. Its reference starts and stops it. */
export function KZDotLoader({ color, ...rest }: KZDotLoaderProps) {
  const { KZBrand } = useKZTheme().KZPrimitives;
  const { dotStep, dotDelay } = useKZDetails().timings;
  return (
    <DotWave
      {...rest}
      color={color ?? KZBrand.primary}
      gap={2}
      stepDuration={dotStep}
      stagger={dotDelay}
    />
  );
}
