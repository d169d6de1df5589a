import { createContext, useContext } from 'react';

export const OverlayTitleContext = createContext<string | undefined>(undefined);

/**
 * Spread on the text that says what a dialog or a tray is about, this makes it the name of the overlay around it
 * for screen readers. The component that asks has to stand inside the overlay.
 *
 *     const Title = ({ text }) => <ZNKText {...useOverlayTitle()}>{text}</ZNKText>;
 *     <ZNKModal isVisible={…}><Title text={…} /></ZNKModal>
 */
export const useOverlayTitle = () =>
  ({ nativeID: useContext(OverlayTitleContext), accessibilityRole: 'header' }) as const;
