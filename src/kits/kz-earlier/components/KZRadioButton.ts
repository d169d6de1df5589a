import { KZRadioButton as Newer } from '@/kits/kz/components/KZRadioButton';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZRadioButton = inEarlierEdition(Newer);
