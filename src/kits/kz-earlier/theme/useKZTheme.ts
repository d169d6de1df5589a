import { useContext } from 'react';
import { KZComponents } from './componentTokens';
import { KZPrimitives } from './KZPrimitives';
import { KZThemeContext } from './KZThemeContext';

/** The values of this edition: those of the theme that the closest provider has, or the light ones. */
export function useKZTheme() {
  const { activeTheme, setTheme } = useContext(KZThemeContext);
  return {
    activeTheme,
    setTheme,
    KZPrimitives,
    KZComponents: KZComponents[activeTheme === 'dark' ? 'dark' : 'light'],
  };
}
