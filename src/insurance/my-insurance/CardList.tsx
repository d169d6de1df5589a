import { Fragment, type ReactNode } from 'react';
import { DrawnLater } from '@/platform/DrawnLater';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { MyInsuranceErrorView } from './MyInsuranceErrorView';

interface CardListProps<Item> {
  /** Of `useQuery`, whose answer holds the items. */
  query: { isLoading: boolean; isError: boolean; retry: () => unknown };
  items?: Item[];
  loading: ReactNode;
  /** In place of an empty list. */
  empty: ReactNode;
  renderItem: (item: Item) => ReactNode;
  /** Below the cards. */
  footer?: ReactNode;
}

/** So many cards fill most phones. The others come a moment later. */
const SEEN_FIRST = 4;

/** The customer's policies or claims, or what there is to say while there are none. */
export function CardList<Item extends object>({
  query,
  items,
  loading,
  empty,
  renderItem,
  footer,
}: CardListProps<Item>) {
  if (query.isLoading) return loading;
  if (query.isError) return <MyInsuranceErrorView retry={query.retry} />;
  if (!items) return null;
  if (items.length === 0) return empty;

  const cards = items.map((item, index) => (
    <Fragment key={flatListKeyExtractor(item, index)}>{renderItem(item)}</Fragment>
  ));
  return (
    <>
      {cards.slice(0, SEEN_FIRST)}
      <DrawnLater>
        {cards.slice(SEEN_FIRST)}
        {footer}
      </DrawnLater>
    </>
  );
}
