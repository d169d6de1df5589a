import { KZButton as Newer } from '@/kits/kz/components/KZButton';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZButton = inEarlierEdition(Newer);
