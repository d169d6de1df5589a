import { KZBadgeTag as Newer } from '@/kits/kz/components/KZBadgeTag';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZBadgeTag = inEarlierEdition(Newer);
