import { type KZCardProps, KZCard as Newer } from '@/kits/kz/components/KZCard';
import { inEarlierEdition } from '../theme/inEarlierEdition';
import { useKZTheme } from '../theme/useKZTheme';

const Card = inEarlierEdition(Newer);

export function KZCard({ customStyle, ...rest }: KZCardProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const shadow = rest.elevation === 'FLOAT' && {
    ...KZPrimitives.KZElevation.float,
    shadowColor: KZComponents.KZStyleSurfaceBgcolorInvert,
  };
  return <Card {...rest} customStyle={[shadow, customStyle]} />;
}
