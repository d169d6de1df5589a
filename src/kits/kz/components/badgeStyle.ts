import type { KZComponents } from '../theme/componentTokens';

const colorNames = {
  YELLOW: 'Yellow',
  RED: 'Red',
  GREEN: 'Green',
  NEW: 'New',
  GREY: 'Grey',
  BLUE: 'Blue',
} as const;

export type BadgeType = keyof typeof colorNames;

export function getBadgeStyle(type: BadgeType, components: KZComponents) {
  const name = colorNames[type];
  if (!name) throw new Error(`Unknown BadgeTag type: ${type}`);
  return {
    color: components[`KZUiBadgeInk${name}`],
    backgroundColor: components[`KZUiBadgeBgcolor${name}`],
  };
}
