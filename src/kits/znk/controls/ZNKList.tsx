import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { R } from '../theme/R';
import { getTextTypography, ZNKText, type ZNKTextProps } from './ZNKText';

const { spacing, border, color } = R;

interface ZNKListProps {
  list: ReactNode[];
  type?: 'ordered' | 'unordered' | (string & {});
  textVariant?: ZNKTextProps['variant'];
  textInk?: ZNKTextProps['ink'];
  /** The bullet of an unordered list. */
  Icon?: ReactElement<{ style?: StyleProp<ViewStyle> }>;
}

/** Texts under each other, each with a number or a bullet before it. */
export function ZNKList({
  list,
  type = 'ordered',
  textVariant = ZNKText.VARIANT.UI_BASELINE,
  textInk = ZNKText.INK_VARIANT.PRIMARY,
  Icon,
}: ZNKListProps) {
  const { fontSize = 0, lineHeight } = getTextTypography(textVariant);
  const square = (size: number) => ({ width: size, height: size });

  const bullet = Icon ? (
    cloneElement(Icon, { style: square(fontSize) })
  ) : (
    <View style={[styles.circle, square(fontSize / 2)]} />
  );
  const markerOf = (position: number) =>
    type === 'unordered' ? (
      bullet
    ) : (
      <ZNKText variant={textVariant} ink="secondary">
        {position + 1}
      </ZNKText>
    );

  return (
    <View>
      {list.map((item, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an item is known by its place alone
        <View key={position} style={styles.row}>
          <View style={[styles.marker, { height: lineHeight }]}>{markerOf(position)}</View>
          <ZNKText variant={textVariant} ink={textInk} style={styles.text}>
            {item}
          </ZNKText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: spacing.xs, paddingHorizontal: spacing.s },
  marker: {
    width: spacing.l,
    marginRight: spacing.xs,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  circle: {
    borderRadius: border.radius.rounded,
    borderWidth: border.width.thick,
    borderColor: color.uiDarkSecondary,
  },
  text: { flexShrink: 1 },
});
