import { createContext } from 'react';

type NavigatorKind = 'native' | 'legacy';

/**
 * Which navigator shows a component. Both are built on one library and set the same contexts of it, so
 * the kind can't be read from those.
 */
export const NavigatorKindContext = createContext<NavigatorKind | undefined>(undefined);
