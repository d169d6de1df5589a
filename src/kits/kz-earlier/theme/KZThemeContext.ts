import { createKZThemeContext } from '@/kits/kz/theme/KZThemeContext';

/** Of this edition alone: the newer one is switched on its own. */
export const KZThemeContext = createKZThemeContext();
