import type { KZComponents } from '../../theme/componentTokens';

const colorNames = {
  PUSH_NOTIFICATION: 'Contrast',
  GREEN: 'Green',
  RED: 'Red',
  YELLOW: 'Yellow',
  BLUE: 'Blue',
  GREY: 'Grey',
} as const;

export type BannerType = keyof typeof colorNames;

export function getNotificationBannerStyle(type: BannerType, components: KZComponents) {
  const name = colorNames[type];
  if (!name) throw new Error(`Unknown Notification Banner type: ${type}`);
  return {
    titleColor: components[`KZUiBannerTitleInk${name}`],
    /** Of the message and the actions. */
    messageColor: components[`KZUiBannerMessageInk${name}`],
    backgroundColor: components[`KZUiBannerBgcolor${name}`],
  };
}
