import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { appResources } from '@/kits/znk/theme/appResources';

const { uiBluePrimary, uiGreenPrimary, uiLightPrimary } = appResources.color;

/** A sheet of answers with a tick: the survey is done. */
export const SurveySuccessPicture = () => (
  <Svg width={100} height={100} viewBox="0 0 100 100" fill="none">
    <Circle cx={50} cy={50} r={46} fill={uiBluePrimary} fillOpacity={0.12} />
    <Rect
      x={28}
      y={20}
      width={42}
      height={56}
      rx={5}
      fill={uiLightPrimary}
      stroke={uiBluePrimary}
      strokeWidth={2}
    />
    <Path
      d="M37 34h.01M45 34h16M37 46h.01M45 46h16M37 58h.01M45 58h8"
      stroke={uiBluePrimary}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Circle cx={68} cy={70} r={14} fill={uiGreenPrimary} stroke={uiLightPrimary} strokeWidth={3} />
    <Path
      d="M62 70.5l4.5 4.5 8-9"
      stroke={uiLightPrimary}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
