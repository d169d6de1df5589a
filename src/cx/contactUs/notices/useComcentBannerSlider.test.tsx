import { act, renderHook } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import type { FlatList } from 'react-native';
import type { CommunicationArticle } from './communicationCenterService';
import { useComcentBannerSlider } from './useComcentBannerSlider';

const createArticles = (count: number) =>
  Array.from({ length: count }, (_, articleId) => ({ articleId }) as CommunicationArticle);

test('the banners take turns, unless a finger rests on them', () => {
  jest.useFakeTimers();
  const flatListRef = createRef<FlatList>();
  const { result, rerender } = renderHook(
    ({ articles }: { articles: CommunicationArticle[] }) => {
      const [viewableItem, setViewableItem] = useState(0);
      const slider = useComcentBannerSlider({
        comcentArticleList: articles,
        viewableItem,
        setViewableItem,
        flatListRef,
        navigation: { getParam: jest.fn() },
      });
      return { viewableItem, touchActive: slider.touchActive };
    },
    { initialProps: { articles: createArticles(3) } },
  );
  const getNext = () => {
    act(() => jest.advanceTimersByTime(10000));
    return result.current.viewableItem;
  };

  expect([getNext(), getNext(), getNext(), getNext()]).toEqual([1, 2, 0, 1]);
  result.current.touchActive.current = true;
  expect(getNext()).toBe(1);
  result.current.touchActive.current = false;
  expect(getNext()).toBe(2);

  rerender({ articles: createArticles(2) });
  expect([getNext(), getNext()]).toEqual([0, 1]);
  jest.useRealTimers();
});
