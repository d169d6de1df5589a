import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ActivityIndicator, DeviceEventEmitter, FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { ZNKContainer } from '@/kits/znk';
import { queryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { AddToCollectionSheet } from './AddToCollectionSheet';

type SheetProps = ComponentProps<typeof AddToCollectionSheet>;

const onDismiss = jest.fn();
const wait = (time = 450) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  onDismiss.mockClear();
  jest.useRealTimers();
});

async function open() {
  const store = createAppStore();
  const page = (props?: Partial<SheetProps>) => (
    <Provider store={store}>
      <ZNKContainer>
        <AddToCollectionSheet
          bookmarkId="b7"
          category="LANDMARK"
          productName="merch"
          visibility
          isForeground
          onDismiss={onDismiss}
          {...props}
        />
      </ZNKContainer>
    </Provider>
  );
  const view = render(page());
  await wait();
  return {
    unmount: view.unmount,
    async change(props: Partial<SheetProps>) {
      view.rerender(page(props));
      await wait();
    },
  };
}

const isLoading = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
const getRows = () => screen.UNSAFE_getByType(FlatList).props.data;

async function reachEnd() {
  const { onEndReached } = screen.UNSAFE_getByType(FlatList).props;
  act(onEndReached);
  await wait(150);
  act(onEndReached);
  await wait(150);
}

test('collections come ten at a time, and from the first one at each opening', async () => {
  const sent = answerFromSamples('collector');
  const { change } = await open();
  screen.getByText('Add item to');
  await reachEnd();
  expect(sent).toHaveLength(1);
  await wait();
  const { modifiedTime } = getRows()[9];
  expect(sent.map(({ body }) => body)).toEqual([
    { lastModifiedTime: 0, limit: 10 },
    { lastModifiedTime: modifiedTime, limit: 10 },
  ]);
  expect([getRows().length, isLoading()]).toEqual([12, false]);

  await change({ visibility: false });
  await change({ visibility: true });
  expect([getRows().length, isLoading()]).toEqual([10, true]);
});

test('a traveller without collections is shown how to begin, also when the service fails', async () => {
  const exceptions: Record<string, number | undefined> = { list: 500 };
  const sent = answerFromSamples('', exceptions);
  const { change } = await open();
  expect(isLoading()).toBe(false);
  exceptions.list = undefined;
  await change({ visibility: false });
  await change({ visibility: true });
  expect(sent).toHaveLength(2);
  screen.getByText('Tap the plus icon to create a new collection.');
  expect(isLoading()).toBe(false);
});

test('the sheet stays open until a collection has taken the item', async () => {
  const exceptions: Record<string, number | undefined> = { addBookmarks: 500 };
  const sent = answerFromSamples('collector', exceptions);
  await open();
  const choose = async () => {
    sent.length = 0;
    fireEvent.press(screen.getByText('Some day'));
    fireEvent.press(screen.getByText('Ha Long Bay'));
    await wait();
    expect(sent.map(({ body }) => body)).toEqual([{ bookmarkIds: ['b7'], collectionId: '5004' }]);
  };
  await choose();
  screen.getByText('Oops! Failed to add this item to Travel Plan. Please try again.');
  fireEvent.press(screen.getByText('CLOSE'));
  await wait();
  expect(onDismiss).not.toHaveBeenCalled();

  exceptions.addBookmarks = undefined;
  await choose();
  expect(onDismiss.mock.calls).toEqual([[true]]);
});

const TIME_OF_RETURN = 450;

test.each([
  ['before the traveller is back', 0, true],
  ['within a second', 900, true],
  ['later', 1100, false],
])('the host reports a new collection %s', async (_when, time, isTold) => {
  answerFromSamples();
  const openHostScreen = jest.fn();
  host.modules.QVNScreenNavigation.navigateToAddCollection = openHostScreen;
  const { change, unmount } = await open();
  fireEvent.press(screen.getByText('Create New Travel Plan'));
  expect(onDismiss.mock.calls).toEqual([[true]]);
  await change({ visibility: false });
  expect(openHostScreen).not.toHaveBeenCalled();
  await wait(150);
  expect(openHostScreen.mock.calls).toEqual([['b7', 'MERCH_LANDMARK', 'LANDMARK']]);

  await change({ visibility: false, isForeground: false });
  if (time) {
    await change({ visibility: false });
    await wait(time - TIME_OF_RETURN);
  }
  const report = { collectionId: '9', message: 'Ubud is ready' };
  act(() => DeviceEventEmitter.emit('QVN_BOOKMARK_COLLECTION_CREATED', report));
  expect(screen.queryAllByText('Ubud is ready')).toHaveLength(isTold ? 1 : 0);
  unmount();
  expect(DeviceEventEmitter.listenerCount('QVN_BOOKMARK_COLLECTION_CREATED')).toBe(0);
});
