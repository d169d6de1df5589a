import { groupDigits } from './groupDigits';

/**
 * What is typed into an amount field, as the field shows it: "1250000" becomes "1.250.000". Everything but
 * digits and a leading minus is dropped, and so are digits beyond `maxDigits`.
 */
export function moneyNumber(text: string, groupMark: string, maxDigits: number): string {
  const digits = text
    .replace(/\D/g, '')
    .replace(/^0+(?=\d)/, '')
    .slice(0, maxDigits);
  return (text.startsWith('-') ? '-' : '') + groupDigits(digits, groupMark);
}
