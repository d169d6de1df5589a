/*
 * Runs the newer story container with the values of the earlier edition.
 */
import { KZThemedStoryContainer as Newer } from '@/kits/kz/theme/KZThemedStoryContainer';
import { inEarlierEdition } from './inEarlierEdition';

export const KZThemedStoryContainer = inEarlierEdition(Newer);
