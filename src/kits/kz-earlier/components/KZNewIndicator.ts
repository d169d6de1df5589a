import { KZNewIndicator as Newer } from '@/kits/kz/components/KZNewIndicator';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZNewIndicator = inEarlierEdition(Newer);
