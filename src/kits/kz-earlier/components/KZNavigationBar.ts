import { KZNavigationBar as Newer } from '@/kits/kz/components/KZNavigationBar';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZNavigationBar = inEarlierEdition(Newer);
