import type { MerchandisingSectionItem } from '../MerchandisingSection';

export interface NumberedItem {
  item: MerchandisingSectionItem;
  /** Its place in the section, from 1. */
  number: number;
}

/** Each row from left to right; a cell may stay empty. */
type Rows = (NumberedItem | undefined)[][];

/** A column for each group, in the order in which they first appear. */
function byGroup(items: NumberedItem[]): Rows {
  const groupOf = ({ item }: NumberedItem) => item.attributes?.groupId;
  const groups = [...new Set(items.map(groupOf))].map((id) =>
    items.filter((item) => groupOf(item) === id),
  );
  const length = Math.max(0, ...groups.map((group) => group.length));
  return Array.from({ length }, (_, row) => groups.map((group) => group[row]));
}

/** Runs down one column after the other. */
function inTurn(items: NumberedItem[]): Rows {
  const height = items.length < 10 ? 3 : 5;
  const rows = Array.from({ length: Math.min(height, items.length) }, (): NumberedItem[] => []);
  items.forEach((item, place) => {
    rows[place % height].push(item);
  });
  return rows;
}

const arrangements: Partial<Record<string, (items: NumberedItem[]) => Rows>> = {
  CATEGORICAL: byGroup,
  LIST: inTurn,
};

/** Puts the items of a grouped list into rows, as its style wants. */
export function arrangeInColumns(listStyle: string | undefined, items: MerchandisingSectionItem[]) {
  const arrange = arrangements[`${listStyle}`.toUpperCase()];
  if (!arrange) throw new Error(`Invalid list style ${listStyle}`);
  return arrange(items.map((item, place) => ({ item, number: place + 1 })));
}
