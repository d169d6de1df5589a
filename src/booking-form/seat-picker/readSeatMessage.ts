import { isRecord } from '@/platform/isRecord';
import type { ChartSeatMessage } from './seatPickerRecords';

/** Nothing for what is no seat. */
export function readSeatMessage(text: string): ChartSeatMessage | undefined {
  try {
    const message = JSON.parse(text);
    const isSeat = isRecord(message) && isRecord(message.labels) && isRecord(message.chart);
    return isSeat ? (message as unknown as ChartSeatMessage) : undefined;
  } catch {
    return undefined;
  }
}
