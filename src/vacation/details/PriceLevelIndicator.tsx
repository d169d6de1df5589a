import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

const LEVELS = 5;
const { uiGreenPrimary, uiLightSecondary } = appResources.color;

/** How dear something is, in up to five signs. */
export function PriceLevelIndicator({ priceLevel }: { priceLevel: number }) {
  if (!priceLevel) return null;
  return (
    <ZNKText
      variant="ui-small"
      accessibilityRole="image"
      accessibilityLabel={`${Math.min(priceLevel, LEVELS)}/${LEVELS}`}
    >
      {Array.from({ length: LEVELS }, (_, place) => (
        <ZNKText
          // biome-ignore lint/suspicious/noArrayIndexKey: a sign is its place
          key={place}
          variant="ui-small"
          style={{ color: place < priceLevel ? uiGreenPrimary : uiLightSecondary }}
        >
          $
        </ZNKText>
      ))}
    </ZNKText>
  );
}
