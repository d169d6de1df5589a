import type { TranslationTable } from '@/localisation/TranslationTable';

/** Stands in for a language's texts where a start without them is measured. */
const texts: TranslationTable = {};

export default texts;
