import { clamp } from '@/kits/common/clamp';

export interface AmountGrid {
  minValue: number;
  maxValue: number;
  step: number;
}

/** The closest amount that is a whole number of steps, within the bounds. */
export const toGrid = (amount: number, { minValue, maxValue, step }: AmountGrid): number =>
  clamp(Math.round(amount / step) * step, minValue, maxValue);
