import { KZComponents } from './componentTokens';
import { KZColor } from './kzColors';

export interface Curve {
  x1: number;
  y1: number;
  x2: number;
  y2: number;
}

const curve = (x1: number, y1: number, x2: number, y2: number): Curve => ({ x1, y1, x2, y2 });

const KZAnimation = {
  /** In milliseconds. */
  duration: { instant: 100, quick: 200, moderate: 400, extended: 600 },
  /** The control points of each curve from (0, 0) to (1, 1); see `easingOf`. */
  transition: {
    easeInOut: curve(0.42, 0, 0.58, 1),
    easeOut: curve(0, 0, 0.58, 1),
    easeOutBounce: curve(0.12, 0.4, 0.28, 1.36),
    easeInBounce: curve(0.7, -0.4, 0.8, 0.6),
    spring: curve(0.42, 0, 0.58, 0.1),
    linear: curve(0, 0, 1, 1),
  },
};

const floating = {
  outline: undefined,
  shadow: { color: KZColor.neutral8, opacity: 10, offset: { x: 0, y: 2 }, blur: 24, spread: -4 },
};

/** The raw values of the kit. Components take theirs from `useKZTheme`. */
export const kzTokens = {
  KZPrimitives: {
    KZColor,
    KZRadius: { sm: 4, md: 10, lg: 20, rounded: 999 },
    KZSize: { xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xl2: 32, xl3: 40, xl4: 48, xl5: 64, xl6: 72 },
    KZStroke: { sm: 1, md: 1.5, lg: 3 },
    /** In percent. */
    KZOpacity: { seethrough: 10, washed: 40, obscure: 60 },
    KZBrand: {
      primaryLight: KZColor.blue3,
      primary: KZColor.blue4,
      primaryDark: KZColor.blue5,
      accentLightest: KZColor.lime1,
      accentLight: KZColor.lime3,
      accent: KZColor.lime4,
      accentDark: KZColor.lime5,
      accentDarkest: KZColor.lime7,
      actionRadius: 999,
    },
  },
  KZComponents,
  KZAnimation,
  KZElevation: {
    light: {
      elevation1: { outline: KZColor.neutral3, shadow: undefined },
      elevation2: floating,
    },
    dark: {
      elevation1: { outline: KZColor.neutral6, shadow: undefined },
      elevation2: floating,
    },
  },
};
