import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { R } from '../theme/R';

interface FoldingSectionProps {
  collapsed: boolean;
}

const easing = Easing.out(Easing.cubic);

/** Shows and hides its children by its height. They live on while they are hidden. */
export function FoldingSection({ collapsed, children }: PropsWithChildren<FoldingSectionProps>) {
  const [contentHeight, setContentHeight] = useState(0);
  const [course, setCourse] = useState({ collapsed, isMoving: false });
  if (course.collapsed !== collapsed) setCourse({ collapsed, isMoving: true });
  const { isMoving } = course;
  useEffect(() => {
    // The second tap of a double tap would fold it back, or press what has moved under the finger.
    if (course.isMoving) noteChangeUnderFinger();
  }, [course]);

  const openness = useAnimatedTowards(collapsed ? 0 : 1, {
    duration: R.animation.timing.instant,
    easing,
    onArrive: () => setCourse({ collapsed, isMoving: false }),
  });
  const height = openness.interpolate({ inputRange: [0, 1], outputRange: [0, contentHeight] });
  return (
    <Animated.View
      style={[isMoving && [styles.moving, { height }], !isMoving && collapsed && styles.closed]}
    >
      <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  moving: { overflow: 'hidden' },
  /** Out of the layout, the content is out of reach of keyboards and screen readers too. */
  closed: { display: 'none' },
});
