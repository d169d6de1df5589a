import { KZDotLoader as Newer } from '@/kits/kz/components/KZDotLoader';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZDotLoader = inEarlierEdition(Newer);
