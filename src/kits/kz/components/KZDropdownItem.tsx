/*
 * Draws one row of the dropdown as a radio button, with optional icons, description and trailing
 * text. It keeps only whether it is hovered or focused; whether it is selected comes from the list
 * through `active`. Hover fades the background, focus draws a ring at once, and a press reports
 * the choice upwards without changing the row.
 */
import { type ComponentType, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { PressArea } from '@/kits/common/press/PressArea';
import { Ring } from '@/kits/common/press/Ring';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useKZTheme } from '../theme/useKZTheme';
import { KZText } from './KZText';

export interface KZDropdownChoice<Value = unknown> {
  label: string;
  /** Without it the label is the value. */
  value?: Value;
  /**
   * An empty description is left out of both the row and the spoken label.
   */
  description?: string;
  LeadingIcon?: ComponentType<PictureProps>;
  TrailingIcon?: ComponentType<PictureProps>;
  trailingText?: string;
}

interface KZDropdownItemProps<Value> extends KZDropdownChoice<Value> {
  /**
   * Required here, unlike in the choice: the list has already put the label in place of a missing
   * value.
   */
  value: Value;
  active: boolean;
  /**
   * This and `isLast` only decide which corners of the focus ring are round. A single item is both
   * first and last, so all four are.
   */
  isFirst: boolean;
  isLast: boolean;
  /**
   * Called on each press, also on the row that is already active.
   */
  onItemSelect?: (selection: { value: Value; label: string }) => void;
}

const ICON_SIZE = 24;

export function KZDropdownItem<Value>({
  label,
  value,
  description,
  LeadingIcon,
  TrailingIcon,
  trailingText,
  active,
  isFirst,
  isLast,
  onItemSelect,
}: KZDropdownItemProps<Value>) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { KZAnimation, KZBorder, KZSize } = KZPrimitives;
  const [isHovered, setIsHovered] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  // Runs from 0 to 1 and mixes the two background colours. The hover colour is the same for every
  // row, so at 1 an active row is told apart by its heavier label alone.
  const hover = useAnimatedTowards(isHovered ? 1 : 0, { duration: KZAnimation.duration.quick });

  // Shared by the leading and the trailing icon, so that both have the same size and colour.
  const icon = {
    width: ICON_SIZE,
    height: ICON_SIZE,
    accentColor: KZComponents.KZStyleIconInkPrimary,
  };
  // The same token rounds the frame of the list, so the ring follows the frame at the first and
  // last row.
  const radius = KZComponents.KZStyleCardRadiusCompact;
  // The spoken label joins the texts that are present: "Indonesia" with a trailing "+62" and no
  // description is read as "Indonesia, +62". `hasOwnRing` goes with the ring drawn below, inside
  // the row's edges.
  return (
    <PressArea
      accessibilityRole="radio"
      accessibilityLabel={[label, description, trailingText].filter(Boolean).join(', ')}
      accessibilityState={{ checked: active }}
      aria-checked={active}
      hasOwnRing
      onHover={setIsHovered}
      onFocusChange={setIsFocused}
      onPress={() => onItemSelect?.({ value, label })}
    >
      <Animated.View
        style={[
          styles.row,
          {
            paddingHorizontal: KZSize.xl,
            paddingVertical: KZSize.md,
            backgroundColor: hover.interpolate({
              inputRange: [0, 1],
              outputRange: [
                active
                  ? KZComponents.KZStyleSurfaceBgcolorHighlight
                  : KZComponents.KZStyleSurfaceBgcolor,
                KZComponents.KZStyleSurfaceBgcolorInventory,
              ],
            }),
          },
        ]}
      >
        {LeadingIcon && (
          <View style={{ marginRight: KZSize.sm }}>
            <LeadingIcon {...icon} />
          </View>
        )}
        <View style={styles.texts}>
          <KZText variant={active ? 'uiLargeEm' : 'uiLarge'}>{label}</KZText>
          {description ? <KZText variant="paragraphSmall">{description}</KZText> : null}
        </View>
        {(TrailingIcon || trailingText) && (
          <View style={[styles.trailing, { marginLeft: KZSize.sm }]}>
            {TrailingIcon && <TrailingIcon {...icon} />}
            {trailingText ? <KZText variant="paragraphSmall">{trailingText}</KZText> : null}
          </View>
        )}
      </Animated.View>
      {isFocused && (
        <Ring
          offset={0}
          style={[
            {
              borderWidth: KZBorder.width.thick,
              borderColor: KZComponents.KZStyleLineBordercolorFocus,
            },
            isFirst && { borderTopLeftRadius: radius, borderTopRightRadius: radius },
            isLast && { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
          ]}
        />
      )}
    </PressArea>
  );
}

/**
 * The texts take the width that is left. The trailing part gets at most half of the row, so a long
 * trailing text cannot push the label out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1 },
  trailing: { alignItems: 'flex-end', maxWidth: '50%' },
});
