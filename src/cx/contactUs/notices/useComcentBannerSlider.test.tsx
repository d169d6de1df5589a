import { act, render } from '@testing-library/react-native';
import { createRef, memo, useState } from 'react';
import type { FlatList } from 'react-native';
import type { CommunicationArticle } from './communicationCenterService';
import { useComcentBannerSlider } from './useComcentBannerSlider';

const createArticles = (count: number) =>
  Array.from({ length: count }, (_, articleId) => ({ articleId }) as CommunicationArticle);

const flatListRef = createRef<FlatList>();
let inView = 0;
let touchActive = { current: false };

/** Memoised as the real one is. */
const Strip = memo(function Strip({ articles }: { articles: CommunicationArticle[] }) {
  const [viewableItem, setViewableItem] = useState(0);
  const slider = useComcentBannerSlider({
    comcentArticleList: articles,
    viewableItem,
    setViewableItem,
    flatListRef,
    navigation: { getParam: jest.fn() },
  });
  inView = viewableItem;
  touchActive = slider.touchActive;
  return null;
});

test('the banners take turns, unless a finger rests on them', () => {
  jest.useFakeTimers();
  // The notices come after the strip.
  const { rerender } = render(<Strip articles={[]} />);
  rerender(<Strip articles={createArticles(3)} />);
  const getNext = () => {
    act(() => jest.advanceTimersByTime(10000));
    return inView;
  };

  expect([getNext(), getNext(), getNext(), getNext()]).toEqual([1, 2, 0, 1]);
  touchActive.current = true;
  expect(getNext()).toBe(1);
  touchActive.current = false;
  expect(getNext()).toBe(2);

  rerender(<Strip articles={createArticles(2)} />);
  expect([getNext(), getNext()]).toEqual([0, 1]);
  jest.useRealTimers();
});
