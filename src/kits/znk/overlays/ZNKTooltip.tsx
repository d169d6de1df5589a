import { useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ZNKText } from '../controls/ZNKText';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import {
  type TooltipDirection,
  TooltipDirections,
  type TooltipSize,
  TooltipSizes,
  type TooltipVariant,
  TooltipVariants,
} from './tooltipConstants';

const { color, spacing, border } = R;

/** How far the arrow's tip is from its base, and half as long as the base. */
const ARROW_HEIGHT = 12;

interface BubbleSize {
  width: number;
  height: number;
}

/** Puts the arrow, which points up by itself, to a side of the bubble. */
function placeArrow(direction: TooltipDirection, { width, height }: BubbleSize): ViewStyle {
  switch (direction) {
    case TooltipDirections.UP:
      return { top: -ARROW_HEIGHT, left: width / 2 };
    case TooltipDirections.LEFT:
      return { top: height / 2, left: -ARROW_HEIGHT, transform: [{ rotate: '-90deg' }] };
    case TooltipDirections.RIGHT:
      return { top: height / 2, left: width + ARROW_HEIGHT, transform: [{ rotate: '90deg' }] };
    default:
      return { top: height + ARROW_HEIGHT, left: width / 2, transform: [{ rotate: '180deg' }] };
  }
}

interface ZNKTooltipProps {
  text?: string;
  arrowDirection?: TooltipDirection;
  variant?: TooltipVariant;
  size?: TooltipSize;
  /** Of the bubble, except for its colour. */
  style?: StyleProp<ViewStyle>;
}

/** A bubble with an arrow. Its owner places it, shows it and takes it away. */
export function ZNKTooltip({
  text,
  arrowDirection = TooltipDirections.DOWN,
  variant = TooltipVariants.NEUTRAL,
  size = TooltipSizes.MEDIUM,
  style,
}: ZNKTooltipProps) {
  const theme = useTheme();
  const [bubble, setBubble] = useState<BubbleSize>({ width: 0, height: 0 });
  const isAlert = variant === TooltipVariants.ALERT;
  const bubbleColor = isAlert ? color.uiRedDark : theme.darkPrimary;
  const textColor = isAlert ? color.uiLightPrimary : theme.lightPrimary;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setBubble({ width: Math.floor(layout.width), height: Math.floor(layout.height) });

  return (
    <View style={styles.container}>
      <View style={[styles.bubble, style, { backgroundColor: bubbleColor }]} onLayout={measure}>
        <ZNKText
          variant={size === TooltipSizes.SMALL ? 'ui-small' : 'ui-baseline'}
          style={{ color: textColor }}
        >
          {text}
        </ZNKText>
      </View>
      <View
        style={[
          styles.arrow,
          { borderBottomColor: bubbleColor },
          placeArrow(arrowDirection, bubble),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'relative', padding: ARROW_HEIGHT },
  bubble: {
    zIndex: 1,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: border.radius.default,
  },
  arrow: {
    zIndex: 2,
    position: 'absolute',
    width: 0,
    height: 0,
    borderStyle: 'solid',
    borderWidth: ARROW_HEIGHT,
    borderColor: 'transparent',
  },
});
