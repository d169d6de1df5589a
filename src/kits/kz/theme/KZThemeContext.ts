import { createContext } from 'react';

export type KZThemeName = 'light' | 'dark';

export interface KZThemeValue {
  activeTheme: KZThemeName;
  setTheme: (name: KZThemeName) => void;
}

export const createKZThemeContext = () =>
  createContext<KZThemeValue>({
    activeTheme: 'light',
    setTheme: () =>
      console.warn(
        'setTheme: cannot find closest Provider. Make sure to wrap your component with <ThemeProvider /> before calling setTheme.',
      ),
  });

export const KZThemeContext = createKZThemeContext();
