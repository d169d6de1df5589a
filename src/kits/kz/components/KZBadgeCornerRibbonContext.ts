import { createContext, useContext } from 'react';

export type RibbonPosition = 'TOP_LEFT' | 'TOP_RIGHT' | 'BOTTOM_LEFT' | 'BOTTOM_RIGHT';

/** Tells a badge at which corner the ribbon around it lies, if one is. */
export const KZBadgeCornerRibbonContext = createContext<{ position: RibbonPosition | null }>({
  position: null,
});

export const useKZBadgeCornerRibbonProvider = () => useContext(KZBadgeCornerRibbonContext);
