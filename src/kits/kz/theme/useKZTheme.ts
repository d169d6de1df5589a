import { useContext } from 'react';
import { KZEditionContext } from './KZEdition';

/** The values to draw with: those of the theme that the closest provider has, or the light ones. */
export function useKZTheme() {
  const { KZPrimitives, KZComponents, KZElevation, ThemeContext } = useContext(KZEditionContext);
  const { activeTheme, setTheme } = useContext(ThemeContext);
  const name = activeTheme === 'dark' ? 'dark' : 'light';
  return {
    activeTheme,
    setTheme,
    KZPrimitives,
    KZComponents: KZComponents[name],
    KZElevation: KZElevation[name],
  };
}
