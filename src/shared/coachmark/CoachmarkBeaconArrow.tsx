import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { type CoachmarkArrowProps, CoachmarkPosition } from './CoachmarkPosition';

export const K_POSITION_TOP = CoachmarkPosition.TOP;
export const K_POSITION_BOTTOM = CoachmarkPosition.BOTTOM;

const LINE_WIDTH = 2;
const LINE_LENGTH = 20;
const BEACON_COLOR = 'rgb(27,160,226)';

/** From the lowest to the topmost. */
const discs = [
  { diameter: 16, backgroundColor: BEACON_COLOR, opacity: 0.5 },
  { diameter: 24, backgroundColor: BEACON_COLOR, opacity: 0.2 },
  { diameter: 8, backgroundColor: 'white', opacity: 1 },
];

/** A line that ends in a glowing dot on the side of the anchor. */
export function CoachmarkBeaconArrow({ x, position = K_POSITION_TOP }: CoachmarkArrowProps) {
  const isAbove = position === K_POSITION_TOP;
  const beaconTop = isAbove ? appResources.spacing.m : LINE_LENGTH;
  return (
    <View style={styles.arrow}>
      <View style={[styles.line, { left: x, top: isAbove ? beaconTop : 0 }]} />
      {discs.map(({ diameter, ...look }) => (
        <View
          key={diameter}
          style={[
            styles.disc,
            look,
            {
              width: diameter,
              height: diameter,
              borderRadius: diameter / 2,
              left: x + (LINE_WIDTH - diameter) / 2,
              top: beaconTop - diameter / 2,
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  arrow: { height: appResources.spacing.m + LINE_LENGTH },
  line: {
    position: 'absolute',
    width: LINE_WIDTH,
    height: LINE_LENGTH,
    borderRadius: 2,
    backgroundColor: appResources.color.uiLightPrimary,
  },
  disc: { position: 'absolute' },
});
