/** Whether digits are still on their way to the smallest number that a field takes, as the 2 of 25 is to 10. */
export const isHalfTyped = (digits: string, minimum: number) =>
  Math.max(digits.length, 1) < String(minimum).length;
