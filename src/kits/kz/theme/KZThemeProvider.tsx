import { type PropsWithChildren, useContext, useState } from 'react';
import { KZEditionContext } from './KZEdition';
import type { KZThemeName } from './KZThemeContext';

/** Gives what it encloses a theme of its own, light at first. */
export function KZThemeProvider({ children }: PropsWithChildren) {
  const { ThemeContext } = useContext(KZEditionContext);
  const [activeTheme, setTheme] = useState<KZThemeName>('light');
  return <ThemeContext value={{ activeTheme, setTheme }}>{children}</ThemeContext>;
}
