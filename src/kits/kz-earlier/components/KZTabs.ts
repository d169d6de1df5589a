import { KZTabs as Newer } from '@/kits/kz/components/KZTabs';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZTabs = inEarlierEdition(Newer);
