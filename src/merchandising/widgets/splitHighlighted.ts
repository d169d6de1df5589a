import type { MerchandisingSection, MerchandisingSectionItem } from '../MerchandisingSection';

interface SplitItems {
  /** Stands apart, and larger. */
  highlighted?: MerchandisingSectionItem;
  others: MerchandisingSectionItem[];
}

/** Takes the first item out, where the section highlights it. */
export function splitHighlighted(
  { attributes }: Pick<MerchandisingSection, 'attributes'>,
  items: MerchandisingSectionItem[],
): SplitItems {
  const [highlighted, ...others] = items;
  return attributes?.highlighted ? { highlighted, others } : { others: items };
}
