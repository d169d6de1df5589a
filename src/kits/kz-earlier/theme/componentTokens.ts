/*
 * Derives the component tokens of both themes from the newer kit's: the edition's own colours are
 * laid over them, then the keys that it does not have are filtered out. The list of those keys
 * feeds both the filter and the type, so reading a removed token does not compile.
 */
import { KZComponents as newer } from '@/kits/kz/theme/componentTokens';
import { KZColor as c } from '@/kits/kz/theme/kzColors';

/** What the newer components brought with them. */
const newKeys = [
  'KZStyleIconInkMuted',
  'KZUiControlBgcolorToggleRailsbgActivedisabled',
  'KZUiCalendarCalendarBadgeRadius',
  'KZUiTabBordercolorInactive',
] as const;

/**
 * A prefix, not a whole key: whatever starts with it counts as new.
 */
const NEW_STEPPER = 'KZUiIndicatorVerticalStepper';

type NewKey = (typeof newKeys)[number] | `${typeof NEW_STEPPER}${string}`;

const isNewKey = (key: string) =>
  key.startsWith(NEW_STEPPER) || (newKeys as readonly string[]).includes(key);

/** What this edition has in other colours than the newer one, by theme. */
export const ownColors = {
  light: {
    KZUiBtngroupInkInactive: c.blue4,
    KZUiBtngroupInkSelected: c.blue6,
    KZUiIndicatorLoaderSkeletonBgcolor: c.neutral3,
  },
  dark: {
    KZUiBtngroupInkInactive: c.blue4,
    KZUiBtngroupInkSelected: c.blue1,
    KZUiIndicatorLoaderSkeletonBgcolor: c.neutral6,
  },
};

export type KZComponents = Omit<typeof newer.light, NewKey> & typeof ownColors.light;

/**
 * The own colours are spread last and so win. `Object.fromEntries` loses the names of the keys,
 * hence the cast.
 */
const withoutNewKeys = (theme: keyof typeof newer) =>
  Object.fromEntries(
    Object.entries({ ...newer[theme], ...ownColors[theme] }).filter(([key]) => !isNewKey(key)),
  ) as KZComponents;

export const KZComponents = { light: withoutNewKeys('light'), dark: withoutNewKeys('dark') };
