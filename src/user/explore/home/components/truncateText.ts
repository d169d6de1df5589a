/** Cuts a text that has `max` characters or more, and says so with three dots. */
export function truncateText(text: string | undefined, max = 50): string | undefined {
  if (!text) return undefined;
  return text.length < max ? text : `${text.slice(0, max - 1)}...`;
}
