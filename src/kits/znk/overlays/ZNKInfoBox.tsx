import { type ComponentType, cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ZNKHtmlText } from '../controls/ZNKHtmlText';
import { ZNKText } from '../controls/ZNKText';
import { R } from '../theme/R';

const { color, spacing, border } = R;

const VARIANTS = {
  INFO: 'INFO',
  POSITIVE: 'POSITIVE',
  ALERT: 'ALERT',
  WARNING: 'WARNING',
  NEUTRAL: 'NEUTRAL',
} as const;

type InfoBoxVariant = keyof typeof VARIANTS;

const look = (background: string, borderColor: string, ink: string) => ({
  container: { backgroundColor: background, borderColor },
  text: { color: ink },
});

/** The box looks the same in every theme. */
const looks: Record<InfoBoxVariant, ReturnType<typeof look>> = {
  INFO: look(color.uiBlueLight, color.uiBlueSecondary, color.uiBlueDark),
  POSITIVE: look(color.uiGreenLight, color.uiGreenSecondary, color.uiGreenDark),
  ALERT: look(color.uiRedLight, color.uiRedSecondary, color.uiRedDark),
  WARNING: look(color.uiYellowLight, color.uiYellowSecondary, color.uiYellowDark),
  NEUTRAL: look(color.uiLightStain, color.uiDarkSecondary, color.uiDarkPrimary),
};

/** Servers name the variant, not all of them in capitals. */
function lookOf(variant: unknown) {
  const name = String(variant).toUpperCase();
  return Object.hasOwn(looks, name) ? looks[name as InfoBoxVariant] : looks.NEUTRAL;
}

interface ActionStyles {
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
}

interface ZNKInfoBoxProps {
  variant?: InfoBoxVariant | (string & {});
  /** False: a rounded box in place of a strip. */
  isFullWidth?: boolean;
  Icon?: ComponentType;
  title?: string;
  /** Simple markup. */
  message?: string;
  /** A button, whose styles the box replaces by its own. */
  Action?: ReactElement<ActionStyles>;
  inkVariant?: 'inherit' | 'dark' | (string & {});
  /** Of the message and its links. */
  style?: StyleProp<TextStyle>;
}

function InfoBox({
  variant,
  isFullWidth = true,
  Icon,
  title,
  message,
  Action,
  inkVariant = 'inherit',
  style,
}: ZNKInfoBoxProps) {
  const { container, text } = lookOf(variant);
  const ink = inkVariant === 'dark' ? styles.darkInk : text;
  return (
    <View style={[styles.box, container, isFullWidth ? styles.strip : styles.rounded]}>
      <View style={styles.header}>
        {Icon && (
          <View style={styles.icon}>
            <Icon />
          </View>
        )}
        {title ? (
          <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1} style={styles.title}>
            {title}
          </ZNKText>
        ) : null}
      </View>
      <View style={styles.message}>
        <ZNKHtmlText
          htmlText={message}
          style={[R.typography.uiSmall, ink, style]}
          htmlStyles={{ a: [styles.link, ink, style], p: styles.paragraph }}
        />
      </View>
      {Action && cloneElement(Action, { style: styles.action, innerStyle: styles.startAligned })}
    </View>
  );
}

export const ZNKInfoBox = Object.assign(InfoBox, VARIANTS);

const startAligned = { justifyContent: 'flex-start', alignItems: 'flex-start' } as const;

const styles = StyleSheet.create({
  box: { padding: spacing.s },
  strip: { borderLeftWidth: 3 },
  rounded: {
    borderWidth: border.width.thin,
    borderRadius: border.radius.default,
    marginHorizontal: spacing.xs,
  },
  header: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: spacing.xs },
  title: { flexShrink: 1 },
  message: { marginTop: spacing.xxs },
  link: { ...R.typography.weightRegular, textDecorationLine: 'underline' },
  paragraph: { marginTop: 0 },
  darkInk: { color: color.uiDarkPrimary },
  action: { marginTop: spacing.xxs, ...startAligned },
  startAligned,
});
