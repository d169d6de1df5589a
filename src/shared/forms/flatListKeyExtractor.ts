/** The key of a list's row: its item's id where it has one, else its place. */
export function flatListKeyExtractor(
  item: { id?: string | number | null } | null | undefined,
  index: number,
): string {
  return `key_${item?.id || index}`;
}
