import type { TextVariant } from '@/kits/znk/controls/ZNKText';
import { appResources } from '@/kits/znk/theme/appResources';

const tokens = {
  'title-1': 'title1',
  'ui-baseline': 'title1',
  'title-2': 'title2',
  'ui-small': 'title2',
  'title-3': 'title3',
  'ui-tiny': 'title3',
  'ui-large': 'uiLarge',
  'caption-micro': 'uiLarge',
  'caption-tiny': 'captionTiny',
  headline: 'headline',
  display: 'display',
  hero: 'hero',
} as const satisfies Record<TextVariant, keyof typeof appResources.typography>;

/** The typography by whose font size an icon beside a text is as high as it should be. */
export const getTypographyTokenFromVariant = (variant: TextVariant) =>
  appResources.typography[tokens[variant]];
