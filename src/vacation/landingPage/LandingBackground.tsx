/*
 * Fills its parent with a sky gradient and lays a drawing of sun, land and sea over it. The
 * drawing is scaled to cover the area and anchored at the bottom, so what doesn't fit is cut from
 * the top or evenly from the sides. An area of 780 by 320 doubles it to 640 high and loses the
 * upper half.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { GradientFill } from '@/kits/common/GradientFill';

/** An island in the evening sun, behind the header. */
export const LandingBackground = () => (
  <View style={StyleSheet.absoluteFill}>
    <GradientFill towards="bottom" stops={sky} />
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 390 320"
      preserveAspectRatio="xMidYMax slice"
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    >
      <Circle cx={338} cy={52} r={22} fill="#FFD98A" fillOpacity={0.9} />
      <Circle cx={338} cy={52} r={36} fill="#FFD98A" fillOpacity={0.18} />
      <Path
        d="M0 226c60-54 108-66 160-26 42-40 92-50 134-20 40-20 70-14 96 6v134H0z"
        fill="#0A5FA8"
      />
      <Path d="M0 262c52-30 118-30 176-8 70-26 144-26 214-4v70H0z" fill="#084C8A" />
      <Path d="M0 290c80-14 150-12 210-4 66-8 128-8 180 2v32H0z" fill="#063B6E" />
    </Svg>
  </View>
);

const sky = [
  { at: 0, color: '#0770CD' },
  { at: 0.7, color: '#2FA3E6' },
  { at: 1, color: '#8ED3F2' },
];
