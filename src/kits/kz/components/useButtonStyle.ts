import type { TextStyle, ViewStyle } from 'react-native';
import type { KZComponents } from '../theme/componentTokens';
import { useKZTheme } from '../theme/useKZTheme';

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

export function useButtonStyle(
  role?: string,
  size?: string,
  buttonStyle?: Partial<KZButtonStyle>,
): KZButtonStyle {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { backgroundColor, activeBackgroundColor, color } = entryOf(roles, role, 'PRIMARY');
  const { paddingHorizontal, height, textVariant } = entryOf(sizes, size, 'NORMAL');
  return {
    paddingHorizontal: KZComponents[paddingHorizontal],
    height: KZComponents[height],
    textVariant: KZPrimitives.KZTypography[textVariant],
    backgroundColor: KZComponents[backgroundColor],
    activeBackgroundColor: KZComponents[activeBackgroundColor],
    color: KZComponents[color],
    borderColor: 'transparent',
    ...buttonStyle,
  };
}
