import { keywordPattern } from './keywordPattern';
import type { AutofillItem } from './types';

/** The suggestions whose main text contains the keyword. */
export function filterData(data: readonly AutofillItem[], keyword = ''): AutofillItem[] {
  const pattern = keywordPattern(keyword);
  return data.filter((item) => {
    const text = item?.picker?.primaryText;
    return typeof text === 'string' && pattern.test(text);
  });
}
