import { KZDivider as Newer } from '@/kits/kz/components/KZDivider';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZDivider = inEarlierEdition(Newer);
