import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { MerchandisingFeed } from '@/merchandising/MerchandisingFeed';
import type { BookmarkState } from '@/saved-items/BookmarkReducer';
import {
  type NavigationFocusProps,
  withNavigationFocus,
} from '@/shared/navigation/navigationCompat';
import { FeedSelfRenderer } from './FeedSelfRenderer';

jest.mock('@/merchandising/MerchandisingFeed', () => ({ MerchandisingFeed: jest.fn() }));

const Item = withNavigationFocus(({ navigation, isFocused }: NavigationFocusProps) => {
  const isSaved = useSelector(
    ({ BookmarkReducer }: { BookmarkReducer: BookmarkState }) =>
      BookmarkReducer.ARTICLE?.a7?.isBookmarked ?? false,
  );
  const { canGoBack } = navigation as unknown as { canGoBack: () => boolean };
  return <Text>{JSON.stringify({ isFocused, canGoBack: canGoBack(), isSaved })}</Text>;
});

test('a feed finds a screen and the saved items around it', () => {
  jest.mocked(MerchandisingFeed).mockImplementation((() => <Item />) as never);
  render(<FeedSelfRenderer renderer="FeedViewDescription" data={{ sections: [] }} />);
  screen.getByText('{"isFocused":true,"canGoBack":false,"isSaved":false}');
  const change = { inventoryType: 'ARTICLE', inventoryId: 'a7', isBookmarked: true };
  act(() => DeviceEventEmitter.emit('QVN_BOOKMARK_CHANGED', change));
  screen.getByText('{"isFocused":true,"canGoBack":false,"isSaved":true}');
});
