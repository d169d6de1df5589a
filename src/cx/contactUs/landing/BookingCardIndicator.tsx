import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { moveDots } from '@/cx/contactUs/moveDots';
import { KZPrimitives } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { DrawnLater } from '@/platform/DrawnLater';

/** The cards without a booking, which always come last. */
const FURTHER_CARDS = 2;

interface BookingCardIndicatorProps {
  /** How many cards show a booking. */
  bookingIdListLength: number;
  /** The place of the card in view. */
  viewableItem?: number | null;
}

/** One dot for each card, the one in view drawn long. */
export const BookingCardIndicator = (props: BookingCardIndicatorProps) => (
  <View style={styles.row}>
    <DrawnLater>
      <Dots {...props} />
    </DrawnLater>
  </View>
);

function Dots({ bookingIdListLength, viewableItem }: BookingCardIndicatorProps) {
  const keys = Array.from(
    { length: bookingIdListLength + FURTHER_CARDS },
    (_, index) => `booking-indicator-${index}`,
  );
  const [activities] = useState(() => keys.map(() => new Animated.Value(0)));

  useEffect(() => moveDots(activities, viewableItem), [activities, viewableItem]);

  return keys.map((key, index) => (
    <Animated.View
      key={key}
      style={[styles.dot, activities[index] && getActiveLook(activities[index])]}
    />
  ));
}

const { washed } = KZPrimitives.KZOpacity;
const { border, color, spacing } = appResources;

const getActiveLook = (activity: Animated.Value) => ({
  width: activity.interpolate({ inputRange: [0, 1], outputRange: [spacing.xs, spacing.m] }),
  opacity: activity.interpolate({ inputRange: [0, 1], outputRange: [washed, 1] }),
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    height: spacing.xs,
    marginVertical: spacing.m,
  },
  dot: {
    width: spacing.xs,
    height: spacing.xs,
    marginLeft: spacing.xxs,
    opacity: washed,
    borderRadius: border.radius.rounded,
    backgroundColor: color.lightPrimary,
  },
});
