import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { appResources } from '@/kits/znk/theme/appResources';

const { uiBlueLight, uiBluePrimary, uiLightPrimary } = appResources.color;

/** Hills under the sun, for a collection without a cover. */
export const CollectionPicture = (size: { width: number; height: number }) => (
  <Svg {...size} viewBox="0 0 32 36" preserveAspectRatio="xMidYMid slice">
    <Rect width={32} height={36} fill={uiBlueLight} />
    <Circle cx={22} cy={12} r={4} fill={uiLightPrimary} />
    <Path d="M0 27l10-11 9 10 4-4 9 9v5H0z" fill={uiBluePrimary} fillOpacity={0.4} />
  </Svg>
);
