import { isRecord } from '@/platform/isRecord';

/** A record that may come as its JSON text. What is neither counts as an empty one. */
export function readRecord<Fields extends object>(value: unknown): Partial<Fields> {
  try {
    const record = typeof value === 'string' ? JSON.parse(value) : value;
    return isRecord(record) ? (record as Partial<Fields>) : {};
  } catch {
    return {};
  }
}
