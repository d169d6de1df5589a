import type { KZComponents } from './componentTokens';
import type { KZPrimitives } from './KZPrimitives';
import { useKZTheme } from './useKZTheme';

/** Styles made of the active theme's tokens: once a theme, however many components draw with them. */
export function createThemedStyles<Styles>(
  create: (tokens: KZComponents, primitives: KZPrimitives) => Styles,
) {
  const stylesOf = new WeakMap<KZComponents, Styles>();
  return (): Styles => {
    const { KZComponents, KZPrimitives } = useKZTheme();
    const styles = stylesOf.get(KZComponents) ?? create(KZComponents, KZPrimitives);
    stylesOf.set(KZComponents, styles);
    return styles;
  };
}
