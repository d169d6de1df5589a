import type { Area } from '../Area';

/** No link leads to the gallery: details and places open it. */
export const gallery: Area = {};
