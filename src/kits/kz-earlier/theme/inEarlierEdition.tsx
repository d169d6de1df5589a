import { type ComponentType, type PropsWithChildren, useContext } from 'react';
import { Easing } from 'react-native';
import { type KZEdition, KZEditionContext, kzEdition } from '@/kits/kz/theme/KZEdition';
import type { KZThemeName } from '@/kits/kz/theme/KZThemeContext';
import { ownColors } from './componentTokens';
import { KZPrimitives, parts, roles } from './KZPrimitives';
import { KZThemeContext } from './KZThemeContext';

const { instant, normal } = KZPrimitives.KZAnimation.timing;

/** Makes a pill of the largest button and its ring. One that grows with its label has no rounder corners. */
const BUTTON_RADIUS = 26;

const componentsOf = (theme: KZThemeName) => ({
  ...kzEdition.KZComponents[theme],
  ...ownColors[theme],
  KZUiButtonRadius: BUTTON_RADIUS,
});

const elevationOf = (theme: KZThemeName) => ({
  ...kzEdition.KZElevation[theme],
  elevation1: { borderColor: componentsOf(theme).KZStyleCardBordercolor },
});

/** What the components of the newer kit draw with to look as those of this one. */
const earlierEdition: KZEdition = {
  KZPrimitives: { ...kzEdition.KZPrimitives, KZTypography: { ...roles, ...parts } },
  KZComponents: { light: componentsOf('light'), dark: componentsOf('dark') },
  KZElevation: { light: elevationOf('light'), dark: elevationOf('dark') },
  ThemeContext: KZThemeContext,
  details: {
    timings: {
      dotStep: normal,
      dotDelay: instant,
      bottomBarLine: normal,
      tabLine: normal,
      selection: instant,
    },
    figures: undefined,
    badge: { iconSize: 12, desktopIconSize: 16, paddingWithIcon: 4 },
    button: { labelLines: undefined, keepsWidth: true },
    calloutMessageLines: 3,
    skeletonEasing: Easing.bezier(0.17, 0.67, 0.83, 0.67),
    spaceBeforeTab: 0,
  },
};

/** Draws a component of the newer kit as this edition has it. What it encloses stays in the edition around it. */
export function inEarlierEdition<Component extends ComponentType<never>>(Newer: Component) {
  const Drawn = Newer as unknown as ComponentType<PropsWithChildren>;

  function EarlierComponent({ children, ...rest }: PropsWithChildren) {
    const surrounding = useContext(KZEditionContext);
    const enclosed =
      typeof children === 'object' && children !== null ? (
        <KZEditionContext value={surrounding}>{children}</KZEditionContext>
      ) : (
        children
      );
    return (
      <KZEditionContext value={earlierEdition}>
        <Drawn {...rest}>{enclosed}</Drawn>
      </KZEditionContext>
    );
  }
  return EarlierComponent as unknown as Component;
}
