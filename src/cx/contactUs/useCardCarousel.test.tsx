import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';
import { useCardCarousel } from './useCardCarousel';

const CARD_WIDTH = 100;
const cards = ['Flight', 'Hotel', 'Train', 'Bus'];

let carousel: ReturnType<typeof useCardCarousel>;

function Carousel() {
  carousel = useCardCarousel();
  const { flatListRef, viewConfigRef, handleUpdateViewableItem } = carousel;
  return (
    <FlatList
      horizontal
      ref={flatListRef}
      data={cards}
      getItemLayout={(_, index) => ({ length: CARD_WIDTH, offset: CARD_WIDTH * index, index })}
      renderItem={({ item }) => <Text>{item}</Text>}
      viewabilityConfig={viewConfigRef.current}
      onViewableItemsChanged={handleUpdateViewableItem}
    />
  );
}

const size = { width: CARD_WIDTH, height: 50 };

function scrollTo(x: number, layoutMeasurement = size) {
  const contentSize = { ...size, width: CARD_WIDTH * cards.length };
  fireEvent.scroll(screen.root, {
    nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement, contentSize },
  });
  return carousel.viewableItem;
}

test('the card in view is the one that the customer has swiped to by three fifths', () => {
  render(<Carousel />);
  act(() => fireEvent(screen.root, 'layout', { nativeEvent: { layout: { x: 0, y: 0, ...size } } }));
  expect(scrollTo(100)).toBe(0);

  fireEvent(screen.root, 'scrollBeginDrag', { nativeEvent: {} });
  expect([159, 160, 259, 260].map((x) => scrollTo(x))).toEqual([0, 2, 2, 3]);
});

test('where two cards are in view for a while, the one that leaves isn’t the last', () => {
  render(<Carousel />);
  const wide = { ...size, width: 1.3 * CARD_WIDTH };
  act(() => fireEvent(screen.root, 'layout', { nativeEvent: { layout: { x: 0, y: 0, ...wide } } }));
  fireEvent(screen.root, 'scrollBeginDrag', { nativeEvent: {} });
  expect([0, 35, 45, 100].map((x) => scrollTo(x, wide))).toEqual([0, 1, 1, 1]);
});

test('its first card is reached only while the list is there', () => {
  render(<Carousel />);
  const { flatListRef, handleGotoFirstItem } = carousel;
  const scrollToOffset = jest.spyOn(flatListRef.current as FlatList, 'scrollToOffset');
  handleGotoFirstItem();
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 0 });
  screen.unmount();
  expect(handleGotoFirstItem).not.toThrow();
});
