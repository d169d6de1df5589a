/*
 * Draws the newer toolbar with the look of the earlier edition.
 */
import { KZToolbar as Newer } from '@/kits/kz/components/KZToolbar';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZToolbar = inEarlierEdition(Newer);
