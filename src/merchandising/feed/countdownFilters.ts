import type {
  MerchandisingSection,
  MerchandisingSectionItem,
  Numeric,
} from '../MerchandisingSection';

/** An end of 0, also as a text, is none. */
const hasEnded = (endTimestamp: Numeric = 0) =>
  Number(endTimestamp) !== 0 && Number(endTimestamp) <= Date.now();

const isItemOver = ({ attributes }: MerchandisingSectionItem) =>
  hasEnded(attributes?.countdownTimestamp);

/** Whether a section still has something to offer: its own time runs, and that of one item at least. */
export function filterSectionCountDown({ countdown, items = [] }: MerchandisingSection): boolean {
  if (hasEnded(countdown?.endTimestamp)) return false;
  return items.length === 0 || !items.every(isItemOver);
}

/** The section with the items that can still be had; the same record when that is all of them. */
export function filterSectionItemsCountDown(section: MerchandisingSection): MerchandisingSection {
  const { items } = section;
  return items?.some(isItemOver)
    ? { ...section, items: items.filter((item) => !isItemOver(item)) }
    : section;
}
