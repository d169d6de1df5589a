import { KZCallout as Newer } from '@/kits/kz/components/KZCallout';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZCallout = inEarlierEdition(Newer);
