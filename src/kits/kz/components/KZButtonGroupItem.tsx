import { type ComponentType, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { PressArea } from '@/kits/common/press/PressArea';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useKZTheme } from '../theme/useKZTheme';
import { contentWidth } from './contentWidth';
import { PressRing } from './PressRing';

/** One of the choices of a button group. */
export interface ButtonGroupChoice<Value extends string | number> {
  value: Value;
  label: string;
  TrailingIcon?: ComponentType<PictureProps>;
  /** Shown in its place while the choice is selected. */
  ActiveTrailingIcon?: ComponentType<PictureProps>;
}

interface KZButtonGroupItemProps<Value extends string | number> extends ButtonGroupChoice<Value> {
  active: boolean;
  onPress: (value: Value) => void;
  /** That of the whole group. */
  testID?: string;
}

const ICON_SIZE = 16;

export function KZButtonGroupItem<Value extends string | number>({
  value,
  label,
  TrailingIcon,
  ActiveTrailingIcon = TrailingIcon,
  active,
  onPress,
  testID,
}: KZButtonGroupItemProps<Value>) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZAnimation, KZRadius, KZSize, KZStroke, KZTypography } = KZPrimitives;
  const { quick: duration } = KZAnimation.duration;
  const itemID = testID && `${testID}-${value}`;
  const Icon = active ? ActiveTrailingIcon : TrailingIcon;

  const [isHovered, setIsHovered] = useState(false);
  const [isPressed, setIsPressed] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const [wasActive, setWasActive] = useState(active);
  if (active !== wasActive) {
    setWasActive(active);
    setIsHovered(false);
  }
  const hover = useAnimatedTowards(isHovered ? 1 : 0, { duration });
  const restingRing = isFocused ? 'focused' : 'idle';

  const { KZUiBtngroupInkSelected, KZUiBtngroupInkInactive } = KZComponents;
  // A hovered choice shows the ink that a press would give it.
  const color = hover.interpolate({
    inputRange: [0, 1],
    outputRange: active
      ? [KZUiBtngroupInkSelected, KZUiBtngroupInkInactive]
      : [KZUiBtngroupInkInactive, KZUiBtngroupInkSelected],
  });

  return (
    <PressArea
      accessibilityRole="checkbox"
      accessibilityState={{ checked: active }}
      hasOwnRing
      onHover={setIsHovered}
      onFocusChange={setIsFocused}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={() => onPress(value)}
      testID={itemID}
      style={contentWidth()}
    >
      <PressRing state={isPressed ? 'pressed' : restingRing} offset={3} />
      <View
        style={[
          styles.chip,
          {
            borderRadius: KZRadius.rounded,
            paddingHorizontal: KZComponents.KZUiButtonHmarginLarge - KZStroke.lg,
            paddingVertical: KZComponents.KZUiButtonHmarginSmall - KZStroke.lg,
            backgroundColor: active
              ? KZComponents.KZUiBtngroupBgColorSelected
              : KZComponents.KZUiBtngroupBgColorInactive,
          },
        ]}
      >
        <Animated.Text
          accessibilityLabel={label}
          style={[KZTypography.uiNormal, styles.label, { color }]}
        >
          {label}
        </Animated.Text>
        {Icon && (
          <View testID={itemID && `${itemID}-icon`} style={{ marginLeft: KZSize.xs }}>
            <Icon
              width={ICON_SIZE}
              height={ICON_SIZE}
              accentColor={KZComponents.KZUiButtonInkSecondary}
            />
          </View>
        )}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
});
