import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { R } from '../theme/R';
import badgeLooks, {
  type BadgeShape,
  type BadgeVariant,
  badgeShapes,
  VariantKey,
} from './badgeStyle';
import { useWarningAtMount } from './useWarningAtMount';
import { ZNKText } from './ZNKText';

/** Servers name looks too, and may know more of them than the kit does. */
type AnyVariant = BadgeVariant | (string & {});

interface ZNKBadgeProps {
  label?: string | number | ReactElement;
  variant?: AnyVariant;
  /** @deprecated Use `variant`. */
  type?: AnyVariant;
  /** Writes each word of a text with a capital. */
  titleCase?: boolean;
  shape?: BadgeShape;
}

const toTitleCase = (text: string) =>
  text
    .split(' ')
    .filter(Boolean)
    .map((word) => word[0].toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

function Badge({ label, variant, type, titleCase = true, shape = 'PILL' }: ZNKBadgeProps) {
  useWarningAtMount(
    !!type && 'Using "type" props at Badge will be deprecated. Please use "variant" props instead',
  );
  const look = badgeLooks[(type || variant) as BadgeVariant] ?? badgeLooks.NEUTRAL_SUBTLE;
  const { backgroundColor, borderWidth } = look.box;
  const hasNotch = shape === 'RIBBON' && !borderWidth;
  return (
    <View style={styles.row}>
      {hasNotch && (
        <View
          style={[
            styles.notch,
            { borderTopColor: backgroundColor, borderBottomColor: backgroundColor },
          ]}
        />
      )}
      <View style={[styles.box, look.box, badgeShapes(shape)]}>
        <ZNKText
          variant="ui-tiny"
          // The notch is one line high.
          numberOfLines={hasNotch ? 1 : undefined}
          style={[styles.label, look.label]}
        >
          {titleCase && typeof label === 'string' ? toTitleCase(label) : label}
        </ZNKText>
      </View>
    </View>
  );
}

/** A short text in a box whose colours tell what kind of state it names. */
export const ZNKBadge = Object.assign(Badge, VariantKey);

const NOTCH_DEPTH = 12;

const styles = StyleSheet.create({
  /** Beside another text the badge gives way. */
  row: { flexShrink: 1, flexDirection: 'row', minHeight: 2 * NOTCH_DEPTH },
  notch: {
    width: NOTCH_DEPTH,
    height: 2 * NOTCH_DEPTH,
    borderTopWidth: NOTCH_DEPTH,
    borderBottomWidth: NOTCH_DEPTH,
    borderLeftWidth: NOTCH_DEPTH,
    borderLeftColor: 'transparent',
  },
  box: { flexShrink: 1, paddingVertical: R.spacing.xxs, paddingHorizontal: R.spacing.xs },
  label: { textAlign: 'center' },
});
