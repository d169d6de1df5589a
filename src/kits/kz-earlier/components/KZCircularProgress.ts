import { KZCircularProgress as Newer } from '@/kits/kz/components/KZCircularProgress';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZCircularProgress = inEarlierEdition(Newer);
