/** A rectangle of the screen. */
export interface Region {
  startX: number;
  startY: number;
  endX: number;
  endY: number;
}

/** What phones and browsers both know of an element. */
export interface Measurable {
  getBoundingClientRect(): { left: number; top: number; width: number; height: number };
}

export function regionOf(element: Measurable): Region {
  const { left, top, width, height } = element.getBoundingClientRect();
  return { startX: left, startY: top, endX: left + width, endY: top + height };
}

/** What two regions have in common, if anything. */
export function intersect(one: Region, other: Region): Region | undefined {
  const common = {
    startX: Math.max(one.startX, other.startX),
    startY: Math.max(one.startY, other.startY),
    endX: Math.min(one.endX, other.endX),
    endY: Math.min(one.endY, other.endY),
  };
  return common.endX > common.startX && common.endY > common.startY ? common : undefined;
}
