import type { FlatListProps } from 'react-native';
import type { Month } from './monthDays';

export interface PagingOptions {
  pageLength: number;
  pages: number;
  /** Where the list may rest besides. */
  rest: number;
}

/** Lets a list rest only where a page begins. */
export const paging = (_options: PagingOptions): Partial<FlatListProps<Month>> => ({
  pagingEnabled: true,
});
