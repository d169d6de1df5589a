import { Animated, StyleSheet, type ViewProps } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface BookingInfoPanelProps {
  bookingInfo: string[];
  /** How far it has left upwards. */
  translateY?: Animated.Value | Animated.AnimatedMultiplication<number>;
  onLayout?: ViewProps['onLayout'];
}

/** Says what the plans are for. It continues the header above and lies over the list. */
export const BookingInfoPanel = ({ bookingInfo, translateY, onLayout }: BookingInfoPanelProps) => (
  <Animated.View
    onLayout={onLayout}
    style={[styles.panel, translateY && { transform: [{ translateY }] }]}
  >
    {bookingInfo.map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two lines may be the same
      <ZNKText key={index} style={styles.line}>
        {line}
      </ZNKText>
    ))}
  </Animated.View>
);

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.s,
    backgroundColor: color.brandKarvelBlue,
  },
  line: { ...typography.uiTiny, color: color.uiBlueLight },
});
