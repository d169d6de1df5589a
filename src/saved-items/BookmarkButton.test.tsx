import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { holdAnswers } from '@host/testing/standInRequests';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Button } from 'react-native';
import { Provider } from 'react-redux';
import { OpenRoot } from '@/platform/OpenRoot';
import { queryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import type { AppStoreOptions } from '@/shared/store/types';
import { BookmarkButton } from './BookmarkButton';
import { bookmarkReducerMap } from './BookmarkReducer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const article = { category: 'ARTICLE', id: '2100331', productName: 'ARTICLE' };
const SAVE = 'Save this item';
const SAVED = 'Remove from saved items';

/** An article's page with a list below it, whose row leaves the screen and comes back. */
function List() {
  const [isRowShown, setIsRowShown] = useState(true);
  return (
    <>
      <BookmarkButton {...article} />
      {isRowShown && (
        <BookmarkButton {...article} id="7" overrideStatus={{ isBookmarked: false }} />
      )}
      <Button title="Scroll" onPress={() => setIsRowShown((isShown) => !isShown)} />
    </>
  );
}

/** Long enough for an answer, and for what it opens or closes. */
const wait = (time = 450) => act(() => jest.advanceTimersByTimeAsync(time));

async function press(name: string, index = 0) {
  fireEvent.press(screen.getAllByRole('button', { name })[index]);
  await wait();
}

const countIcons = (name: string) => screen.queryAllByRole('button', { name }).length;

async function open(
  content: ReactNode,
  reducers: AppStoreOptions['reducers'] = bookmarkReducerMap,
) {
  const page = renderScreen(() => content, { store: createAppStore({ reducers }) });
  await wait();
  return page;
}

const openButton = (props?: ComponentProps<typeof BookmarkButton>) =>
  open(<BookmarkButton {...article} {...props} />);

const takeEvents = () =>
  host.events
    .splice(0)
    .flatMap((event) => (event.kind === 'segment' ? [event.properties] : []))
    .map(({ eventName, eventItem, result }) =>
      [eventName, eventItem, result].filter(Boolean).join(': '),
    );

const endsOf = (sent: { path: string }[]) =>
  sent.splice(0).map(({ path }) => path.replace('/v2/ugc/bookmark/', ''));

test('a visitor is asked to log in, and the service for nothing', async () => {
  host.settings.loggedIn = false;
  const sent = answerFromSamples();
  await openButton();
  await press(SAVE);
  await press('Maybe Later');
  await press(SAVE);
  await press('Log In and Continue');
  // An iPhone would close a screen that opens while the question leaves.
  expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toEqual([]);
  await wait();
  expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toEqual([
    ['ARTICLE', 'ARTICLE', 'Others'],
  ]);
  expect(takeEvents()).toEqual(['CLICK LOGIN POP UP: CANCEL', 'CLICK LOGIN POP UP: LOGIN']);
  expect(sent).toEqual([]);
});

test('inside a screen of the app too, whoever has logged in sees what they save', async () => {
  host.settings.loggedIn = false;
  answerFromSamples();
  render(
    <Provider store={createAppStore({ reducers: bookmarkReducerMap })}>
      <BookmarkButton {...article} />
    </Provider>,
  );
  await wait();
  host.settings.loggedIn = true;
  act(() => host.emit('QVN_LOGIN_STATE_CHANGED'));
  await wait();
  await press(SAVE);
  expect(countIcons(SAVED)).toBe(1);
});

test('each part of a screen of the app shows whoever logs in there what they have saved before', async () => {
  host.settings.loggedIn = false;
  answerFromSamples('', { '/checkStatus': { isBookmarked: true, bookmarkId: 'saved-2100331' } });
  const parts = [1, 2].map((rootTag) =>
    render(
      <OpenRoot rootTag={rootTag} isEmbedded>
        <Provider store={createAppStore({ reducers: bookmarkReducerMap })}>
          <BookmarkButton {...article} />
        </Provider>
      </OpenRoot>,
    ),
  );
  await wait();
  host.settings.loggedIn = true;
  act(() => host.emit('QVN_LOGIN_STATE_CHANGED'));
  await wait();
  for (const part of parts) part.getByRole('button', { name: SAVED });
});

test('an item is saved once, confirmed when the sheet closes, and removed only when that succeeds', async () => {
  const exceptions: Record<string, object | number | undefined> = { remove: 500 };
  const sent = answerFromSamples('', exceptions);
  const onBookmarkResult = jest.fn();
  const onBookmarkRemoved = jest.fn();
  await openButton({ onBookmarkResult, onBookmarkRemoved });
  expect(endsOf(sent)).toEqual(['checkStatus']);

  fireEvent.press(screen.getByRole('button', { name: SAVE }));
  await press(SAVE);
  await press(SAVED);
  expect(endsOf(sent)).toEqual(['add', 'collection/list']);
  expect(screen.queryByText('Hooray, item saved!')).toBeNull();
  await press('Close');
  screen.getByText('Hooray, item saved!');
  await press('OPEN SAVED LIST');
  const bookmarkId = 'saved-2100331';
  const { productName: _, ...item } = article;
  expect(onBookmarkResult.mock.calls).toEqual([[{ ...item, status: 'SUCCESS', bookmarkId }]]);
  expect(takeEvents()).toEqual([
    'PRODUCT ADD TO COLLECTION',
    'SAVE ITEM: SUCCESS',
    'CANCEL PRODUCT ADD TO COLLECTION',
    'OPEN SAVED ITEMS',
  ]);

  const logInOrOut = async (loggedIn: boolean) => {
    host.settings.loggedIn = loggedIn;
    act(() => host.emit('QVN_LOGIN_STATE_CHANGED'));
    await wait();
  };
  await logInOrOut(false);
  expect(countIcons(SAVED)).toBe(0);
  await logInOrOut(true);

  await press(SAVED);
  await press('Remove');
  screen.getByText('Error removing the item. Please try again.');
  expect(countIcons(SAVED)).toBe(1);
  expect(onBookmarkRemoved).not.toHaveBeenCalled();

  exceptions.remove = undefined;
  await press(SAVED);
  await press('Remove');
  await press('CLOSE');
  expect(countIcons(SAVE)).toBe(1);
  expect(onBookmarkRemoved.mock.calls).toEqual([[{ bookmarkId }]]);
  expect(takeEvents()).toEqual(['UNSAVE ITEM: UNSAVE']);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([
    ['quorvanta://user/saved/list?productTypes=ARTICLE'],
  ]);
  expect(callsTo('QVNBookmark', 'setBookmark')).toEqual(
    [true, false].map((isBookmarked) => [
      { isBookmarked, bookmarkId, inventoryId: '2100331', inventoryType: 'ARTICLE' },
    ]),
  );
});

test.each([
  [{ status: 'LIMIT_EXCEEDED', message: 'Full' }, 'Full', 'DELETE SOME ITEMS', 'LIMIT_EXCEEDED'],
  [{ status: 'CLOSED', message: 'Not now' }, 'Not now', 'CLOSE', 'CLOSED'],
  [{ status: 'CLOSED' }, 'Error saving your item. Please try again.', 'CLOSE', 'CLOSED'],
  [{ status: 'FAIL' }, 'Error saving your item. Please try again.', 'CLOSE', undefined],
  [500, 'Error saving your item. Please try again.', 'CLOSE', undefined],
])('%j is told, and the item stays as it was', async (answer, message, action, result) => {
  answerFromSamples('', { '/add': answer });
  const onBookmarkResult = jest.fn();
  await openButton({ onBookmarkResult });
  await press(SAVE);
  screen.getByText(message);
  screen.getByText(action);
  expect(countIcons(SAVE)).toBe(1);
  expect(onBookmarkResult.mock.calls.map(([{ status }]) => status)).toEqual(result ? [result] : []);
  expect(takeEvents()).toEqual(result ? [`SAVE ITEM: ${result}`] : []);
});

test('what is known late, or known already, takes nothing back', async () => {
  answerFromSamples();
  const answerCheck = holdAnswers(({ url }) => url.endsWith('/checkStatus'));
  await open(<List />);
  for (const count of [1, 2]) {
    await press(SAVE);
    await press('Close');
    expect(countIcons(SAVED)).toBe(count);
  }
  answerCheck();
  await press('Scroll');
  await press('Scroll');
  expect(countIcons(SAVED)).toBe(2);
});

test('two items that are saved at once are asked for one after the other', async () => {
  answerFromSamples();
  await open(<List />);
  for (const button of screen.getAllByRole('button', { name: SAVE })) fireEvent.press(button);
  for (const isAsked of [true, true, false]) {
    await wait(900);
    expect(screen.queryAllByText('Item successfully saved!')).toHaveLength(isAsked ? 1 : 0);
    if (isAsked) await press('Close');
  }
});

test('an item is saved though the host fails, and where the store has no place for it', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  answerFromSamples();
  host.modules.QVNBookmark.setBookmark = () => {
    throw new Error('Not now');
  };
  const { unmount } = await openButton();
  await press(SAVE);
  expect(countIcons(SAVED)).toBe(1);
  unmount();

  const sent = answerFromSamples('collector');
  await open(<BookmarkButton {...article} id="8" />, {});
  await press(SAVE);
  fireEvent.press(await screen.findByText('Kyoto in autumn'));
  await wait();
  expect(sent.at(-1)?.body).toEqual({ bookmarkIds: ['saved-8'], collectionId: '5002' });
});

test('a save draws no button anew but those of its item', async () => {
  answerFromSamples();
  const draw = jest.fn(() => null);
  const Icon = draw as unknown as () => null;
  const ids = ['1', '1', '2', '3'];
  await open(
    ids.map((id, index) => (
      <BookmarkButton
        // biome-ignore lint/suspicious/noArrayIndexKey: they stay in their places.
        key={index}
        {...article}
        id={id}
        CustomIconUnsaved={<Icon />}
      />
    )),
  );
  draw.mockClear();
  await press(SAVE, 2);
  await press('Close');
  expect(countIcons(SAVED)).toBe(1);
  expect(draw).not.toHaveBeenCalled();
  await press(SAVE);
  expect(countIcons(SAVED)).toBe(3);
});
