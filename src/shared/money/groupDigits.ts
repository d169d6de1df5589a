/** Puts a mark between the thousands of a whole number's digits. */
export const groupDigits = (digits: string, mark: string): string =>
  digits.replace(/\B(?=(\d{3})+$)/g, mark);
