import { StyleSheet, View } from 'react-native';
import { type CoachmarkArrowProps, CoachmarkPosition } from './CoachmarkPosition';

const HALF_BASE = 10;
const HEIGHT = 10;
const ANCHOR_DISTANCE = 12;
const COLOR = '#FFF';

export function CoachmarkTriangleArrow({
  x,
  position = CoachmarkPosition.TOP,
}: CoachmarkArrowProps) {
  return <View style={[styles.triangle, styles[position], { marginLeft: x - HALF_BASE }]} />;
}

// Where a coloured border meets two transparent ones, it ends in a tip.
const styles = StyleSheet.create({
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: HALF_BASE,
    borderRightWidth: HALF_BASE,
    borderColor: 'transparent',
  },
  top: { marginTop: ANCHOR_DISTANCE, borderBottomWidth: HEIGHT, borderBottomColor: COLOR },
  bottom: { marginBottom: ANCHOR_DISTANCE, borderTopWidth: HEIGHT, borderTopColor: COLOR },
});
