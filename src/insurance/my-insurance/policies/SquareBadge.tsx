import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import badgeLooks, { type BadgeVariant } from '@/kits/znk/controls/badgeStyle';
import { useWarningAtMount } from '@/kits/znk/controls/useWarningAtMount';
import { appResources } from '@/kits/znk/theme/appResources';

/** Servers name looks too, and may know more of them than there are here. */
type AnyVariant = BadgeVariant | (string & {});

interface SquareBadgeProps {
  label?: string;
  variant?: AnyVariant;
  /** @deprecated Use `variant`. */
  type?: AnyVariant;
  labelStyles?: StyleProp<TextStyle>;
}

/** Like the kit's badge, but square, and with its label as it was written. */
export function SquareBadge({ label, variant, type, labelStyles }: SquareBadgeProps) {
  useWarningAtMount(
    !!type && 'Using "type" props at Badge will be deprecated. Please use "variant" props instead',
  );
  const look = looks[(type || variant) as BadgeVariant] ?? looks.NEUTRAL;
  return (
    <View style={[styles.box, look.box]}>
      <ZNKText variant="ui-tiny" style={[styles.label, look.label, labelStyles]}>
        {label}
      </ZNKText>
    </View>
  );
}

const { color, spacing } = appResources;

const looks: typeof badgeLooks = {
  ...badgeLooks,
  NEUTRAL: {
    box: { backgroundColor: color.uiLightSecondary },
    label: { color: color.uiLightPrimary },
  },
};

const styles = StyleSheet.create({
  box: {
    maxWidth: '100%',
    borderRadius: 3,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.xs,
  },
  label: { textAlign: 'center' },
});
