import { intersect, type Measurable, type Region, regionOf } from './Region';

/** A page may show a root in a small part of its window, so what cuts the element off is looked for. */
export function getScreenRegion(element: Measurable): Region | undefined {
  let region: Region | undefined = {
    startX: 0,
    startY: 0,
    endX: document.documentElement.clientWidth,
    endY: document.documentElement.clientHeight,
  };
  let parent = (element as Element).parentElement;
  while (region && parent && parent !== document.body) {
    if (getComputedStyle(parent).overflow !== 'visible')
      region = intersect(region, regionOf(parent));
    parent = parent.parentElement;
  }
  return region;
}
