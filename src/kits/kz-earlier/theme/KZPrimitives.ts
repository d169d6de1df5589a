/*
 * Builds the sizes, type, timings and shadows of the earlier edition on those of the newer kit.
 * `roles` keeps the full set of text styles, which `inEarlierEdition` hands to the newer
 * components, while `KZPrimitives` offers a smaller one.
 */
import type { ViewStyle } from 'react-native';
import { createTypography, KZPrimitives as newer } from '@/kits/kz/theme/KZPrimitives';
import { KZColor } from '@/kits/kz/theme/kzColors';
import { isWeb } from '@/platform/operatingSystem';

const { KZAnimation: _newTimings, ...groups } = newer;

export const { roles, parts } = createTypography(
  isWeb() ? 'Karvel, MuseoSans, System' : 'Karvel',
  '700',
);

/**
 * Taking these four out here removes them from the role type, the list of names and `KZPrimitives`
 * alike.
 */
const { uiHugeLi, uiLargeLi, uiNormalLi, uiSmallLi, ...ownRoles } = roles;

export type KZTypographyRole = keyof typeof ownRoles;

/** The names of the text styles. */
export const typographyRoles = Object.keys(ownRoles) as KZTypographyRole[];

/**
 * Both numbers grow with the level, from 1 and 2 for a container to 8 and 16 on hover; colour and
 * opacity stay the same.
 */
const shadow = (height: number, shadowRadius: number): ViewStyle => ({
  shadowColor: KZColor.neutral8,
  shadowOpacity: newer.KZOpacity.seethrough,
  shadowOffset: { width: 0, height },
  shadowRadius,
});

/** What is the same in every theme: sizes, type, strokes, timings and shadows. */
export const KZPrimitives = {
  ...groups,
  KZTypography: { ...ownRoles, ...parts },
  /** In milliseconds. */
  KZAnimation: { timing: { instant: 200, normal: 300, slow: 500 } },
  KZElevation: {
    container: shadow(1, 2),
    raised: shadow(2, 5),
    float: shadow(4, 10),
    hover: shadow(8, 16),
  },
};
