import { KZText as Newer } from '@/kits/kz/components/KZText';
import { inEarlierEdition } from '../theme/inEarlierEdition';
import { typographyRoles } from '../theme/KZPrimitives';

const statics = {
  VARIANT: typographyRoles,
  INK_VARIANT: [
    'KZStyleTextInkPrimary',
    'KZStyleTextInkPrimaryInvert',
    'KZStyleTextInkSecondary',
    'KZStyleTextInkSecondaryInvert',
    'KZStyleTextInkSecondaryOncolorbg',
    'KZStyleTextInkSecondaryOncolorbgInvert',
    'KZStyleTextInkAction',
    'KZStyleTextInkPrice',
  ],
  /** The property that a smart key gives its text to. */
  smartKeyName: 'children',
} as const;

export const KZText = Object.assign(inEarlierEdition(Newer), statics);
