import Svg, { Circle, Path } from 'react-native-svg';
import { appResources } from '@/kits/znk/theme/appResources';

const { tintPrimary, uiDarkSecondary, uiRedPrimary } = appResources.color;

/** Three lines that get shorter, with a dot when something is chosen. */
export const FilterIcon = ({ isActive }: { isActive: boolean }) => (
  <Svg
    testID={isActive ? 'filter-icon-active' : 'filter-icon'}
    width={16}
    height={16}
    viewBox="0 0 16 16"
    fill="none"
  >
    <Path
      d="M2 4h12M4.5 8h7M6.5 12h3"
      stroke={isActive ? tintPrimary : uiDarkSecondary}
      strokeWidth={1.8}
      strokeLinecap="round"
    />
    {isActive && <Circle cx={13} cy={3} r={3} fill={uiRedPrimary} />}
  </Svg>
);
