import Svg, { Circle, Path } from 'react-native-svg';
import { appResources } from '@/kits/znk/theme/appResources';
import { nearbyTypes } from './nearbyTypes';

interface NearbyMarkerIconProps {
  /** Of a place, or `CENTRE`. */
  type?: string;
  isActive: boolean;
}

const { borderDivide, uiBluePrimary, uiDarkNeutral, uiLightPrimary } = appResources.color;

const PIN =
  'M12 21s-6-5.5-6-10.5a6 6 0 0 1 12 0C18 15.5 12 21 12 21zM12 12.5a2 2 0 1 0 0-4 2 2 0 0 0 0 4z';

export const CENTRE = 'MainLandmark';

function getColors(type: string | undefined, isActive: boolean) {
  const { accentColor } = nearbyTypes[type ?? ''] ?? {};
  if (type === CENTRE) return { fill: uiBluePrimary, ink: uiLightPrimary, line: uiLightPrimary };
  if (!accentColor) {
    const fill = isActive ? uiBluePrimary : uiDarkNeutral;
    return { fill, ink: uiLightPrimary, line: fill };
  }
  return isActive
    ? { fill: accentColor, ink: uiLightPrimary, line: borderDivide }
    : { fill: uiLightPrimary, ink: accentColor, line: uiLightPrimary };
}

/** A disc with the sign of what stands at a place. */
export function NearbyMarkerIcon({ type, isActive }: NearbyMarkerIconProps) {
  const { fill, ink, line } = getColors(type, isActive);
  return (
    <Svg width={32} height={32} viewBox="0 0 32 32" fill="none">
      <Circle cx={16} cy={16} r={15} fill={fill} stroke={line} strokeWidth={2} />
      <Path
        d={nearbyTypes[type ?? '']?.glyph ?? PIN}
        transform="translate(6.4 6.4) scale(0.8)"
        stroke={ink}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
