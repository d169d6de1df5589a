/*
 * Passes the colour set in force down the tree, to hooks through `useTheme` and to wrapped
 * components through `withTheme`; without a provider above, both get the light set.
 */
import { type ComponentType, createContext, useContext } from 'react';
import { type ThemeColorSet, ThemeDefault } from './themeColorSets';

export const ThemeContext = createContext<ThemeColorSet>(ThemeDefault);
export const ThemeProvider = ThemeContext.Provider;
export const ThemeConsumer = ThemeContext.Consumer;

export const useTheme = () => useContext(ThemeContext);

export interface WithThemeProps {
  theme: ThemeColorSet;
}

export function withTheme<Props extends WithThemeProps>(Component: ComponentType<Props>) {
  return function Themed(props: Omit<Props, keyof WithThemeProps>) {
    // `theme` stands after the spread, so it wins over one that slips in with the props.
    return <Component {...(props as Props)} theme={useTheme()} />;
  };
}
