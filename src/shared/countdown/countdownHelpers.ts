import { ZNKTimeUtil } from '@/kits/znk/support/ZNKTimeUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** Of everything that belongs to a countdown which has run out. */
export const inactiveColor = '#B4B4B4';

/** Laid over what has expired. */
export const inactiveOverlay = `${appResources.color.uiLightNeutral}99`;

/** The whole seconds until an instant in milliseconds. What is no instant is over. */
export function calculateRemainingTime(endTimestamp: unknown) {
  const remaining = Math.floor((Number(endTimestamp) - Date.now()) / 1000);
  return remaining >= 0 ? { finished: false, remaining } : { finished: true, remaining: 0 };
}

/** Seconds in the units of a display, and the hours and minutes also where no larger unit is shown. */
export function convertSecondsToDisplayTime(seconds: number) {
  const hrsWithoutDay = Math.trunc(seconds / 3600);
  const minWithoutHrs = Math.trunc(seconds / 60);
  return {
    day: Math.trunc(seconds / 86400),
    hrs: hrsWithoutDay % 24,
    hrsWithoutDay,
    min: minWithoutHrs % 60,
    minWithoutHrs,
    sec: seconds % 60,
  };
}

export const { padNumber } = ZNKTimeUtil;
