import type { View } from 'react-native';
import type { ScrollHandle } from './viewDescription/types';
import type { Measurable } from './visibility/Region';

/** A view that knows what lies around it, as on phones and in browsers alike. */
export type PlacedView = View &
  Measurable &
  Partial<ScrollHandle> & { parentElement?: PlacedView | null };

/** The nearest scroll view that is wanted, from a view outwards and before `end`. */
export function findScrollView(
  view: PlacedView | null | undefined,
  isWanted: (scrollView: PlacedView, content: PlacedView) => boolean,
  end?: View | null,
): PlacedView | undefined {
  if (!view || view === end) return undefined;
  const content = view.getInnerViewRef?.() as PlacedView | null | undefined;
  if (content && isWanted(view, content)) return view;
  return findScrollView(view.parentElement, isWanted, end);
}
