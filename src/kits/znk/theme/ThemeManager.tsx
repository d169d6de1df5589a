/*
 * Settles which theme is in use and feeds two contexts from it: the colour set alone for
 * `withTheme` and `useTheme`, and the name, the colours and the setter together for
 * `withThemeAPI`. A wish arrives through `set`, which changes the state only while no `themeName`
 * is given.
 */
import {
  type ComponentType,
  createContext,
  memo,
  type ReactNode,
  useContext,
  useState,
} from 'react';
import { ThemeProvider } from './ThemeContext';
import { type ThemeColorSet, ThemeDark, ThemeDefault } from './themeColorSets';

const LIGHT = 'light';

export interface ThemeAPI {
  name: string;
  color: ThemeColorSet;
  set: (name: string) => void;
}

export interface ThemeConfig {
  light: ThemeColorSet;
  dark: ThemeColorSet;
}

export const ThemeAPIContext = createContext<ThemeAPI>({
  name: LIGHT,
  color: ThemeDefault,
  set: () =>
    console.warn(
      'setTheme: cannot find closest Provider. Make sure to wrap your component with <ThemeProvider /> before calling setTheme.',
    ),
});

export function withThemeAPI<Props extends { themeAPI: ThemeAPI }>(
  Component: ComponentType<Props>,
) {
  return function ThemeSwitching(props: Omit<Props, 'themeAPI'>) {
    return <Component {...(props as Props)} themeAPI={useContext(ThemeAPIContext)} />;
  };
}

const defaultConfig: ThemeConfig = { light: ThemeDefault, dark: ThemeDark };

interface ThemeManagerProps {
  children?: ReactNode;
  themeConfig?: ThemeConfig;
  /** When given, the owner decides on the theme and learns of wishes through `onChange`. */
  themeName?: string;
  onChange?: (name: string) => void;
}

export const ThemeManager = memo(function ThemeManager({
  children,
  themeConfig = defaultConfig,
  themeName,
  onChange,
}: ThemeManagerProps) {
  const [activeThemeName, setActiveThemeName] = useState(LIGHT);
  const name = themeName ?? activeThemeName;
  // Any name but 'light' gets the dark set: 'sunset' is passed on as the name, with the colours of
  // `themeConfig.dark`.
  const color = name === LIGHT ? themeConfig.light : themeConfig.dark;
  const set = (wanted: string) => {
    // Under a given `themeName` the state stays as it was, so if that prop goes away, the last
    // name chosen without it comes back, or 'light' if there was none.
    if (themeName == null) setActiveThemeName(wanted);
    onChange?.(wanted);
  };
  return (
    <ThemeAPIContext value={{ name, color, set }}>
      <ThemeProvider value={color}>{children}</ThemeProvider>
    </ThemeAPIContext>
  );
});
