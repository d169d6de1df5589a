import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Mask, Rect } from 'react-native-svg';

const HEIGHT = 17;
const MIDDLE = HEIGHT / 2;
const NOTCH_RADIUS = 7.5;

let ticketCount = 0;

/** Where a ticket is torn: a notch at each side, and holes between them. */
export function CouponTicketShape({ color }: { color: string }) {
  // All roots in a browser share one document, where each name must be used once.
  const [name] = useState(() => `ticket-${++ticketCount}`);
  return (
    <View style={styles.box}>
      <View style={styles.backing} />
      <Svg width="100%" height={HEIGHT} style={StyleSheet.absoluteFill}>
        <Mask id={name} maskUnits="userSpaceOnUse" x="0" y="0" width="100%" height={HEIGHT}>
          <Rect width="100%" height={HEIGHT} fill="white" />
          <Circle cx="0" cy={MIDDLE} r={NOTCH_RADIUS} fill="black" />
          <Circle cx="100%" cy={MIDDLE} r={NOTCH_RADIUS} fill="black" />
          <Line x1="0" y1={MIDDLE} x2="100%" y2={MIDDLE} stroke="black" strokeDasharray="4 2" />
        </Mask>
        <Rect width="100%" height={HEIGHT} fill={color} mask={`url(#${name})`} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: HEIGHT },
  /** Shows through the holes, and not at the edges of the notches. */
  backing: {
    position: 'absolute',
    top: 0,
    right: NOTCH_RADIUS + 0.5,
    bottom: 0,
    left: NOTCH_RADIUS + 0.5,
    backgroundColor: 'lightgrey',
  },
});
