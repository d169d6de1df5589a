import { isAndroid } from '@/platform/operatingSystem';

/**
 * Scrolls a view to where its new content belongs, and returns how to stop that. Call it in a layout effect: Android
 * scrolls before it draws, so no further than the former content reached. The new one comes with the next frame.
 */
export function scrollAsDrawn(scroll: () => void): (() => void) | undefined {
  scroll();
  if (!isAndroid()) return undefined;
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(scroll);
  });
  return () => cancelAnimationFrame(frame);
}
