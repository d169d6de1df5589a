import { isRecord } from '../isRecord';

/**
 * The first text among the errors of described forms, for a message when a form can't be sent: its field may be
 * scrolled away, in a closed tray or on another tab.
 */
export function findErrorText(errors: unknown): string | undefined {
  if (!isRecord(errors)) return undefined;
  const first = Object.values(errors).find(Boolean);
  return typeof first === 'string' ? first : findErrorText(first);
}
