import type { KZComponents } from '../theme/componentTokens';

export const NavbarColor = {
  DEFAULT: 'DEFAULT',
  TRANSPARENT: 'TRANSPARENT',
  GRADIENT: 'GRADIENT',
} as const;

export function getNavBarStyle(color: keyof typeof NavbarColor, components: KZComponents) {
  const { KZStyleSurfaceBgcolor, KZStyleIconInkPrimary, KZStyleIconInkPrimaryInvert } = components;
  const onPicture = { backgroundColor: 'transparent', color: KZStyleIconInkPrimaryInvert };
  const looks: Record<string, typeof onPicture | undefined> = {
    DEFAULT: { backgroundColor: KZStyleSurfaceBgcolor, color: KZStyleIconInkPrimary },
    TRANSPARENT: onPicture,
    GRADIENT: onPicture,
  };
  return looks[color];
}
