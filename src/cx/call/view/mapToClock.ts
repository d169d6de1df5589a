const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "mm:ss", and "hh:mm:ss" from an hour on. */
export function mapToClock(totalSeconds: number): string {
  const hours = Math.floor(totalSeconds / 3600);
  const minutes = Math.floor(totalSeconds / 60) % 60;
  const clock = `${twoDigits(minutes)}:${twoDigits(totalSeconds % 60)}`;
  return hours > 0 ? `${twoDigits(hours)}:${clock}` : clock;
}
