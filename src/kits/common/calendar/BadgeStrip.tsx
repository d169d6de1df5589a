import type { PropsWithChildren } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BadgeStripProps {
  /** Whether the months stand side by side: then the badges may take further lines. */
  horizontal: boolean;
  style?: StyleProp<ViewStyle>;
  /** The spaces around and between the badges. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** The badges under a month. One under another, the months keep their height: the badges scroll sideways. */
export function BadgeStrip({
  horizontal,
  style,
  contentStyle,
  children,
}: PropsWithChildren<BadgeStripProps>) {
  if (horizontal) return <View style={[styles.lines, style, contentStyle]}>{children}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={contentStyle}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ lines: { flexDirection: 'row', flexWrap: 'wrap' } });
