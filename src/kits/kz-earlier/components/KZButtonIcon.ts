import { KZButtonIcon as Newer } from '@/kits/kz/components/KZButtonIcon';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZButtonIcon = inEarlierEdition(Newer);
