import { KZBottomBar as Newer } from '@/kits/kz/components/KZBottomBar';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZBottomBar = inEarlierEdition(Newer);
