/*
 * Runs the newer theme provider inside the earlier edition, which has its own theme context.
 */
import { KZThemeProvider as Newer } from '@/kits/kz/theme/KZThemeProvider';
import { inEarlierEdition } from './inEarlierEdition';

export const KZThemeProvider = inEarlierEdition(Newer);
