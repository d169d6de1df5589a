/** Up to four digits and up to three letters, with a blank between them, wherever in a text they stand. */
const PLATE_NUMBER = /(\d{1,4})(\s?)([a-z]{0,3})/i;

/**
 * Keeps of what is typed what can stand on a number plate. The blank comes by itself after the fourth digit, unless it
 * was just deleted.
 */
export function normalizePlateNumber(text: string, heldText?: string): string {
  const [, digits = '', blank = '', letters = ''] = PLATE_NUMBER.exec(text) ?? [];
  const isTyping = Boolean(heldText) && String(heldText).length < text.length;
  const isBlankDue = letters || (digits.length === 4 && isTyping);
  return `${digits}${blank || (isBlankDue ? ' ' : '')}${letters}`;
}
