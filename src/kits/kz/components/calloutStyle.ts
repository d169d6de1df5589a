import type { KZComponents } from '../theme/componentTokens';

const colorNames = {
  BLUE: 'Blue',
  GREEN: 'Green',
  GREY: 'Grey',
  YELLOW: 'Yellow',
  RED: 'Red',
} as const;

export type CalloutType = keyof typeof colorNames;

export function getCalloutStyle(type: CalloutType, components: KZComponents) {
  const name = colorNames[type];
  if (!name) throw new Error(`Unknown Callout type: ${type}`);
  return {
    /** Of the title, the close icon and the action. */
    color: components[`KZUiCalloutTitleInk${name}`],
    messageColor: components[`KZUiCalloutMessageInk${name}`],
    backgroundColor: components[`KZUiCalloutBgcolor${name}`],
    anchorColor: components[`KZUiCalloutAnchorBgcolor${name}`],
  };
}
