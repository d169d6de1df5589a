import type { TextStyle, ViewStyle } from 'react-native';
import { R } from '../theme/R';

const { color, border, spacing } = R;

export const VariantKey = {
  ALERT: 'ALERT',
  INFO: 'INFO',
  INFO_SUBTLE: 'INFO_SUBTLE',
  NEGATIVE: 'NEGATIVE',
  NEGATIVE_SUBTLE: 'NEGATIVE_SUBTLE',
  NEUTRAL: 'NEUTRAL',
  NEUTRAL_SUBTLE: 'NEUTRAL_SUBTLE',
  NOTIFICATION: 'NOTIFICATION',
  OUTLINE_BLACK: 'OUTLINE_BLACK',
  OUTLINE_WHITE: 'OUTLINE_WHITE',
  POSITIVE: 'POSITIVE',
  POSITIVE_SUBTLE: 'POSITIVE_SUBTLE',
  WARNING: 'WARNING',
  WARNING_SUBTLE: 'WARNING_SUBTLE',
} as const;

export type BadgeVariant = keyof typeof VariantKey;

interface BadgeLook {
  box: ViewStyle & { backgroundColor: string };
  label: TextStyle;
}

const filled = (backgroundColor: string, labelColor: string): BadgeLook => ({
  box: { backgroundColor },
  label: { color: labelColor },
});

/** As high as a badge without a border. */
const outlined = (backgroundColor: string, borderAndLabel: string): BadgeLook => ({
  box: {
    backgroundColor,
    borderColor: borderAndLabel,
    borderWidth: border.width.thick,
    paddingVertical: spacing.xxs - border.width.thick,
  },
  label: { color: borderAndLabel },
});

const badgeLooks: Record<BadgeVariant, BadgeLook> = {
  ALERT: filled(color.uiYellowPrimary, color.uiDarkPrimary),
  INFO: filled(color.uiBlueSecondary, color.uiLightPrimary),
  INFO_SUBTLE: filled(color.uiBlueLight, color.uiBlueDark),
  NEGATIVE: filled(color.uiRedSecondary, color.uiLightPrimary),
  NEGATIVE_SUBTLE: filled(color.uiRedLight, color.uiRedDark),
  NEUTRAL: filled(color.uiDarkNeutral, color.uiLightSecondary),
  NEUTRAL_SUBTLE: filled(color.uiLightNeutral, color.uiDarkSecondary),
  NOTIFICATION: filled(color.uiOrangePrimary, color.uiLightPrimary),
  OUTLINE_BLACK: outlined('transparent', color.uiDarkPrimary),
  OUTLINE_WHITE: outlined(color.uiDarkPrimary, color.uiLightPrimary),
  POSITIVE: filled(color.uiGreenSecondary, color.uiLightPrimary),
  POSITIVE_SUBTLE: filled(color.uiGreenLight, color.uiGreenDark),
  WARNING: filled(color.uiYellowSecondary, color.uiLightPrimary),
  WARNING_SUBTLE: filled(color.uiYellowLight, color.uiYellowDark),
};

export type BadgeShape = 'PILL' | 'CORNER' | 'RIBBON';

const shapes: Partial<Record<BadgeShape, ViewStyle>> = {
  PILL: { borderRadius: 14 },
  CORNER: { borderTopLeftRadius: 6, borderBottomRightRadius: 6 },
};

/** The rounding of the corners; square ones take none. */
export const badgeShapes = (shape: BadgeShape) => shapes[shape];

export default badgeLooks;
