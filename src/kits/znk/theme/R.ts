import { createStyles } from './createStyles';
import { patchTypography } from './patchTypography';
import { ThemeDefault } from './themeColorSets';
import { KZTypography, typography } from './typography';
import { znkStyles, znkTokens } from './znkTokens';

const { border, spacing, animation, opacity } = znkTokens;

/** The styles of the texts as most languages have them. */
export const plainTypography = {
  typography: { ...typography },
  KZTypography: { ...KZTypography },
};
patchTypography(typography);
patchTypography(KZTypography);

/** The kit's resources under one roof. */
export const R = {
  color: { ...ThemeDefault },
  typography,
  KZTypography,
  border,
  spacing,
  animation,
  elevation: znkStyles.elevation,
  opacity,
  style: createStyles(),
};

export type ResourceObject = typeof R;
