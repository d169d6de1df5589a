import { useState } from 'react';
import { usePresence } from '@/kits/common/overlay/usePresence';

/**
 * For an overlay that closes by itself when it's left and tells its owner afterwards. The owner opens and closes
 * it by changing `isVisible`.
 */
export function useSelfClosing(isVisible: boolean, onClosed?: () => void) {
  const [isOpen, setIsOpen] = useState(isVisible);
  const [wish, setWish] = useState(isVisible);
  if (isVisible !== wish) {
    setWish(isVisible);
    setIsOpen(isVisible);
  }
  return { isOpen, close: () => setIsOpen(false), ...usePresence(isOpen, onClosed) };
}
