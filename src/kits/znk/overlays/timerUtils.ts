import { ZNKTimeUtil } from '../support/ZNKTimeUtil';

/** The whole seconds until an instant in milliseconds. */
function calculateRemainingTime(endTimestamp: number) {
  const timeLeft = endTimestamp - Date.now();
  return { finished: timeLeft <= 0, remaining: Math.max(0, Math.ceil(timeLeft / 1000)) };
}

const convertSecondsToDisplayTime = (seconds: number) => ({
  ...ZNKTimeUtil.convertSecondsToDisplayTime(seconds),
  hrsWithoutDay: Math.floor(seconds / 3600),
});

export const timerUtils = { calculateRemainingTime, convertSecondsToDisplayTime };
