import { dateUtils } from './dateUtils';

const DAY_ONLY = /^\d{4}-\d{2}-\d{2}$/;

/** A date as backends send it: milliseconds since 1970, or a text. A day without a time is that day here. */
export const readDate = (value: number | string): Date =>
  typeof value === 'string' && DAY_ONLY.test(value)
    ? dateUtils.parseToDate(value)
    : new Date(value);
