import Svg, { Circle, Path } from 'react-native-svg';
import { appResources } from '@/kits/znk/theme/appResources';

const { tintPrimary, uiDarkSecondary } = appResources.color;

/** A ticket under a magnifying glass: nothing was found. */
export const PromoEmptyPicture = () => (
  <Svg width={94} height={75} viewBox="0 0 94 75" fill="none">
    <Path
      d="M8 18h62a4 4 0 0 1 4 4v8a8 8 0 0 0 0 16v8a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4v-8a8 8 0 0 0 0-16v-8a4 4 0 0 1 4-4z"
      fill={tintPrimary}
      fillOpacity={0.14}
      stroke={uiDarkSecondary}
      strokeWidth={2}
    />
    <Path d="M24 24v28" stroke={uiDarkSecondary} strokeWidth={2} strokeDasharray="4 4" />
    <Circle cx={62} cy={36} r={17} fill="#FFFFFF" stroke={uiDarkSecondary} strokeWidth={2} />
    <Path
      d="M74.5 48.5L88 62M56 42l12-12M57 31h.01M67 41h.01"
      stroke={uiDarkSecondary}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </Svg>
);
