import { type KeyboardEvent, useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useRootPlace } from '@/platform/OpenRoot';
import type { PageOverlayProps } from './PageOverlay';
import { useFocusReturn } from './useFocusReturn.web';

/** Those that are open, the one in front last. */
const openOverlays: HTMLElement[] = [];

/** What a root is drawn into, and each window above the screen: neither lies below an overlay of another. */
const placeOf = (element: Element) => element.closest('body > *');

const canTakeFocus = (element: HTMLElement) =>
  element.tabIndex >= 0 &&
  !element.matches(':disabled') &&
  !element.closest('[inert]') &&
  element.getClientRects().length > 0;

const stopsIn = (overlay: HTMLElement) =>
  [...overlay.querySelectorAll<HTMLElement>('*')].filter(canTakeFocus);

/** Holds the focus in an overlay until the returned function is called. */
function holdFocus(overlay: HTMLElement) {
  openOverlays.push(overlay);
  if (!overlay.contains(document.activeElement)) overlay.focus({ preventScroll: true });

  const bringBack = ({ target }: FocusEvent) => {
    if (openOverlays.at(-1) !== overlay || !(target instanceof Element)) return;
    if (overlay.contains(target) || placeOf(target) !== placeOf(overlay)) return;
    overlay.focus({ preventScroll: true });
  };
  document.addEventListener('focusin', bringBack);
  return () => {
    document.removeEventListener('focusin', bringBack);
    openOverlays.splice(openOverlays.indexOf(overlay), 1);
  };
}

/** From either end of the overlay, Tab goes on at the other. */
function keepTabInside(event: KeyboardEvent, overlay: HTMLElement) {
  const stops = stopsIn(overlay);
  const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const { activeElement } = document;
  const isAtStart = event.shiftKey && activeElement === overlay;
  if (to && activeElement !== from && !isAtStart) return;
  event.preventDefault();
  to?.focus();
}

export function PageOverlay({
  isOpen = true,
  onEscape,
  accessibilityLabel,
  titleId,
  style,
  children,
}: PageOverlayProps) {
  // In a browser a view is an element of the page.
  const layer = useRef<View & HTMLElement>(null);

  const { isInFront } = useRootPlace();
  useFocusReturn();
  useEffect(() => (isOpen && layer.current ? holdFocus(layer.current) : undefined), [isOpen]);

  const keyboard = {
    tabIndex: -1 as const,
    onKeyDown(event: KeyboardEvent) {
      // A window that something in here has opened answers for itself.
      const overlay = layer.current;
      if (!overlay?.contains(event.target as Node) || event.defaultPrevented) return;
      if (!isOpen || !isInFront()) return;
      if (event.key === 'Tab') keepTabInside(event, overlay);
      if (event.key !== 'Escape') return;
      event.stopPropagation();
      onEscape?.();
    },
  };
  return (
    <View
      {...keyboard}
      ref={layer}
      role="dialog"
      aria-modal
      aria-label={accessibilityLabel}
      aria-labelledby={titleId}
      pointerEvents="box-none"
      style={[styles.withoutOutline, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  withoutOutline: { outlineStyle: 'none' } as unknown as ViewStyle,
});
