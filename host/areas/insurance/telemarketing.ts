import type { Area } from '../Area';

export const telemarketing: Area = {};
