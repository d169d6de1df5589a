import { type Context, createContext } from 'react';
import type { ViewStyle } from 'react-native';
import { KZComponents } from './componentTokens';
import { type KZDetails, kzDetails } from './KZDetails';
import { KZPrimitives } from './KZPrimitives';
import { KZThemeContext, type KZThemeName, type KZThemeValue } from './KZThemeContext';
import { kzTokens } from './kzTokens';

export interface KZElevation {
  /** Only the colour of an outline: whoever draws it gives the width. */
  elevation1: ViewStyle;
  elevation2: ViewStyle;
}

/**
 * What an edition of the kit draws with. All editions share their components, which take these values from the
 * edition that they stand in.
 */
export interface KZEdition {
  KZPrimitives: KZPrimitives;
  KZComponents: Record<KZThemeName, KZComponents>;
  KZElevation: Record<KZThemeName, KZElevation>;
  /** Tells which theme is active; each edition is switched on its own. */
  ThemeContext: Context<KZThemeValue>;
  details: KZDetails;
}

function elevationStyles(theme: KZThemeName): KZElevation {
  const { elevation1, elevation2 } = kzTokens.KZElevation[theme];
  const { color, blur, opacity, offset } = elevation2.shadow;
  return {
    elevation1: { borderColor: elevation1.outline },
    elevation2: {
      shadowColor: color,
      shadowRadius: blur,
      shadowOpacity: opacity / 100,
      shadowOffset: { width: offset.x, height: offset.y },
      elevation: 5,
    },
  };
}

export const kzEdition: KZEdition = {
  KZPrimitives,
  KZComponents,
  KZElevation: { light: elevationStyles('light'), dark: elevationStyles('dark') },
  ThemeContext: KZThemeContext,
  details: kzDetails,
};

export const KZEditionContext = createContext(kzEdition);
