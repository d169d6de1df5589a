import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { KZComponents } from '../theme/componentTokens';
import { createThemedStyles } from '../theme/createThemedStyles';

/** The look of a button. Its further keys go to the container. */
export interface KZButtonStyle extends ViewStyle {
  backgroundColor: string;
  /** The background while hovered or pressed. */
  activeBackgroundColor: string;
  /** Of the label and the icon. */
  color: string;
  borderColor: string;
  paddingHorizontal: number;
  height: number;
  textVariant: TextStyle;
}

type ColorKeys = Record<
  'backgroundColor' | 'activeBackgroundColor' | 'color',
  {
    [Key in keyof KZComponents]: KZComponents[Key] extends string ? Key : never;
  }[keyof KZComponents]
>;

const roles = {
  PRIMARY: {
    backgroundColor: 'KZUiButtonBgcolorPrimary',
    activeBackgroundColor: 'KZUiButtonBgcolorPrimaryHovertap',
    color: 'KZUiButtonInkPrimary',
  },
  SECONDARY: {
    backgroundColor: 'KZUiButtonBgcolorSecondary',
    activeBackgroundColor: 'KZUiButtonBgcolorSecondaryHovertap',
    color: 'KZUiButtonInkSecondary',
  },
  PAY: {
    backgroundColor: 'KZUiButtonBgcolorPay',
    activeBackgroundColor: 'KZUiButtonBgcolorPayHoverTap',
    color: 'KZUiButtonInkPay',
  },
} as const satisfies Record<string, ColorKeys>;

const sizes = {
  NORMAL: {
    paddingHorizontal: 'KZUiButtonHmarginNormal',
    height: 'KZUiButtonHeightNormal',
    textVariant: 'uiNormal',
  },
  LARGE: {
    paddingHorizontal: 'KZUiButtonHmarginLarge',
    height: 'KZUiButtonHeightLarge',
    textVariant: 'uiHuge',
  },
  INSET: {
    paddingHorizontal: 'KZUiButtonHmarginSmall',
    height: 'KZUiButtonHeightInset',
    textVariant: 'uiSmall',
  },
} as const;

export type KZButtonRole = keyof typeof roles;
export type KZButtonSize = keyof typeof sizes;

/** The entry of a table, or its first one for a name that it doesn't know. */
const entryOf = <Table extends object>(
  table: Table,
  name: string | undefined,
  first: keyof Table,
) => table[name !== undefined && Object.hasOwn(table, name) ? (name as keyof Table) : first];

export const getButtonHeight = (size: string | undefined, tokens: KZComponents) =>
  tokens[entryOf(sizes, size, 'NORMAL').height];

/** What a button is drawn with. */
interface KZButtonLook
  extends Pick<KZButtonStyle, 'backgroundColor' | 'activeBackgroundColor' | 'color' | 'height'> {
  area: ViewStyle;
  ground: ViewStyle;
  label: TextStyle;
}

export function useButtonLook(
  role?: string,
  size?: string,
  buttonStyle?: Partial<KZButtonStyle>,
): KZButtonLook {
  const { create, ofKind } = useLooks();
  return buttonStyle ? create(role, size, buttonStyle) : ofKind(role, size);
}

/** A page has many buttons, but few kinds: each kind gets its styles once. */
const useLooks = createThemedStyles((tokens, { KZStroke, KZTypography }, { button }) => {
  function create(role?: string, size?: string, buttonStyle?: Partial<KZButtonStyle>) {
    const colors = entryOf(roles, role, 'PRIMARY');
    const measures = entryOf(sizes, size, 'NORMAL');
    const { backgroundColor, activeBackgroundColor, color, height, textVariant, ...frame } = {
      paddingHorizontal: tokens[measures.paddingHorizontal],
      height: tokens[measures.height],
      textVariant: KZTypography[measures.textVariant] as TextStyle,
      backgroundColor: tokens[colors.backgroundColor],
      activeBackgroundColor: tokens[colors.activeBackgroundColor],
      color: tokens[colors.color],
      borderColor: 'transparent',
      ...buttonStyle,
    };
    return {
      backgroundColor,
      activeBackgroundColor,
      color,
      height,
      area: { minHeight: height },
      ground: {
        borderRadius: tokens.KZUiButtonRadius,
        borderWidth: KZStroke.lg,
        ...(button.labelLines ? { height } : { minHeight: height }),
        ...frame,
        backgroundColor,
      },
      label: { ...textVariant, color },
    };
  }

  const looks = new Map<string, KZButtonLook>();
  function ofKind(role?: string, size?: string) {
    const kind = `${role} ${size}`;
    const known = looks.get(kind);
    if (known) return known;
    const { area, ground, label, ...values } = create(role, size);
    const look = { ...values, ...StyleSheet.create({ area, ground, label }) };
    looks.set(kind, look);
    return look;
  }
  return { create, ofKind };
});
