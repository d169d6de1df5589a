import { KZBadgeCornerRibbon as Newer } from '@/kits/kz/components/KZBadgeCornerRibbon';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZBadgeCornerRibbon = inEarlierEdition(Newer);
