import { KZCheckbox as Newer } from '@/kits/kz/components/KZCheckbox';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZCheckbox = inEarlierEdition(Newer);
