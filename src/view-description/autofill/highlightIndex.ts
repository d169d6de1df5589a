import { keywordPattern } from './keywordPattern';

/** Where a text holds the keyword first, both ends included. */
export function highlightIndex(text: string, keyword: string) {
  const startIndex = keyword ? text.search(keywordPattern(keyword)) : -1;
  return { startIndex, endIndex: startIndex < 0 ? -2 : startIndex + keyword.length - 1 };
}
