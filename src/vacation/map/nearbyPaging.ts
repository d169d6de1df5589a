import { DEFAULT_LIST_CONTENT_ITEM_COUNT } from '@/vacation/shared/vacationConstants';

export const PAGE_SIZE = DEFAULT_LIST_CONTENT_ITEM_COUNT;

export const getPageOf = (index: number): number => Math.floor(index / PAGE_SIZE);

/** Behind the last comes the first, and before the first the last. */
export const wrapAround = (number: number, total: number): number => (number + total) % total;

/** The page to load ahead when somebody steps past the middle of one, so that the next step needs no wait. */
export function getPageAhead(from: number, to: number, step: 1 | -1, total: number) {
  const fromPage = getPageOf(from);
  const toPage = getPageOf(to);
  const position = to % PAGE_SIZE;
  const length = Math.min(PAGE_SIZE, total - toPage * PAGE_SIZE);
  const middle = length % 2 === 0 ? (length - 1) / 2 : length / 2;
  const isBackWithinPage = step === -1 && fromPage === toPage;
  const isPastMiddle = isBackWithinPage ? position <= middle : position >= middle;
  if (length > 1 && !isPastMiddle) return undefined;
  const pageCount = Math.ceil(total / PAGE_SIZE);
  const page = fromPage + step;
  return page < 0 || page >= pageCount ? pageCount - 1 : page;
}
