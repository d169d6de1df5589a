import type { KZComponents } from './componentTokens';
import type { KZDetails } from './KZDetails';
import type { KZPrimitives } from './KZPrimitives';
import { useKZDetails } from './useKZDetails';
import { useKZTheme } from './useKZTheme';

/** Styles made of the active theme's tokens: once a theme, however many components draw with them. */
export function createThemedStyles<Styles>(
  create: (tokens: KZComponents, primitives: KZPrimitives, details: KZDetails) => Styles,
) {
  const stylesOf = new WeakMap<KZComponents, Styles>();
  return (): Styles => {
    const { KZComponents, KZPrimitives } = useKZTheme();
    const details = useKZDetails();
    const styles = stylesOf.get(KZComponents) ?? create(KZComponents, KZPrimitives, details);
    stylesOf.set(KZComponents, styles);
    return styles;
  };
}
