import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '../press/PressArea';

/** Dots are small; their neighbours are close. */
const REACH = { top: 12, right: 3, bottom: 12, left: 3 };

interface PageDotsProps {
  page: number;
  total: number;
  color: string;
  activeColor: string;
  onPress: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A dot for each page, which leads there. */
export const PageDots = ({ page, total, color, activeColor, onPress, style }: PageDotsProps) => (
  <View accessibilityRole="tablist" style={[styles.dots, style]}>
    {Array.from({ length: total }, (_, place) => (
      <PressArea
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
        key={place}
        accessibilityRole="tab"
        accessibilityLabel={`${place + 1} / ${total}`}
        accessibilityState={{ selected: place === page }}
        hitSlop={REACH}
        onPress={() => onPress(place)}
        style={[styles.dot, { backgroundColor: place === page ? activeColor : color }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 25,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, margin: 3, borderRadius: 4 },
});
