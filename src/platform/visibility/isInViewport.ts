import type { Region } from './Region';

/**
 * Whether an element can be seen: `threshold` of its width and of its height must lie in the viewport, and
 * its left edge, too. One that begins above the viewport may end below it.
 */
export function isInViewport(element: Region, viewport: Region, threshold = 0.9): boolean {
  if (viewport.startY < 0 && viewport.endY < 0) return false;
  if (element.startY < 0 && element.endY < 0) return false;
  if (element.startX < viewport.startX || element.startX > viewport.endX) return false;
  if (element.endY < viewport.startY || element.startY > viewport.endY) return false;

  const width = Math.min(element.endX, viewport.endX) - element.startX;
  const height =
    element.startY < viewport.startY
      ? element.endY - viewport.startY
      : Math.min(element.endY, viewport.endY) - element.startY;
  return (
    width / (element.endX - element.startX) >= threshold &&
    height / (element.endY - element.startY) >= threshold
  );
}
