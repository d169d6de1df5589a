import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { R } from '../theme/R';

interface FoldingSectionProps {
  collapsed: boolean;
}

/** Shows and hides its children by its height. They live on while they are hidden. */
export function FoldingSection({ collapsed, children }: PropsWithChildren<FoldingSectionProps>) {
  const [openness] = useState(() => new Animated.Value(collapsed ? 0 : 1));
  const [contentHeight, setContentHeight] = useState(0);
  const [course, setCourse] = useState({ collapsed, isMoving: false });
  if (course.collapsed !== collapsed) setCourse({ collapsed, isMoving: true });
  const { isMoving } = course;

  useEffect(() => {
    if (!isMoving) return;
    const motion = Animated.timing(openness, {
      toValue: collapsed ? 0 : 1,
      duration: R.animation.timing.instant,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    motion.start(({ finished }) => finished && setCourse({ collapsed, isMoving: false }));
    return () => motion.stop();
  }, [isMoving, collapsed, openness]);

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
