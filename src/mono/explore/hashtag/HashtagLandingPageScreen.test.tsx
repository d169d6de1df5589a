import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Share, View } from 'react-native';
import { UserRoot } from '@/user/explore/root/UserRoot';

const appListeners = new Set<(state: AppStateStatus) => void>();

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appListeners.add(listener);
    return { remove: () => appListeners.delete(listener) };
  });
});
afterEach(() => jest.useRealTimers());

/** Long enough for all answers, and for what was opened to cover the page. */
const wait = () => act(() => jest.advanceTimersByTimeAsync(1100));

const tellAppState = (state: AppStateStatus) =>
  act(async () => {
    for (const listener of appListeners) listener(state);
  });

/** Opens a hashtag page in a window that has a size, without which it draws no lists. */
async function open(query: string) {
  render(<UserRoot rootTag={1} deepLink={`quorvanta://explore/tags?${query}`} />);
  await wait();
  await layOut();
}

async function layOut() {
  const layout = { width: 390, height: 800 };
  const views = screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && props.onLayout,
  );
  for (const view of views) fireEvent(view, 'layout', { nativeEvent: { layout } });
  await wait();
}

async function pressTwice(name: string) {
  const [button] = screen.getAllByRole('button', { name });
  fireEvent.press(button);
  fireEvent.press(button);
  await wait();
}

const getEvents = (...actions: string[]) =>
  host.events.flatMap((event) =>
    event.kind === 'segment' && actions.includes(String(event.properties.eventAction))
      ? [event.properties]
      : [],
  );

test('a page that comes at the second try is shared and left once, and is one visit', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const exceptions: Record<string, number | undefined> = { 'header-info': 500 };
  answerFromSamples('', exceptions);
  await open('topic=temples&utmSource=&utm_source=mail');
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();

  exceptions['header-info'] = undefined;
  await pressTwice('Retry');
  await pressTwice('Share');
  await pressTwice('Back');
  const link = 'https://www.quorvanta.com/explore/tags?topic=temples';
  expect(share.mock.calls.map(([{ message }]) => message)).toEqual([
    `Look what travellers tell of #temples\n${link}`,
  ]);
  const [{ visitId }, ...others] = getEvents(
    'HASHTAG_LP_VISIT',
    'HASHTAG_LP_SHARE_BUTTON_CLICKED',
    'HASHTAG_LP_END_SESSION',
  );
  expect(others).toMatchObject([
    { visitId, utmSource: 'mail', deeplink: link },
    { visitId, sessionEndReason: 'CLICK_BACK_BUTTON', externalVisitId: visitId },
  ]);
});

test('a hashtag becomes an interest once the backend has agreed', async () => {
  const exceptions: Record<string, number | undefined> = { 'interest/add': 500 };
  const sent = answerFromSamples('', exceptions);
  await open('topic=temples');
  await pressTwice('Add to For You Tab');
  screen.getByText(/^Sorry, we’re experiencing a technical issue. Please retry adding/);

  exceptions['interest/add'] = undefined;
  await pressTwice('Add to For You Tab');
  screen.getByText(/^Successfully added/);
  expect(screen.getByRole('button', { name: 'Added to For You Tab' })).toBeDisabled();
  const request = { topicId: 'temples', metadata: { funnel_source: 'HASHTAG_LANDING_PAGE' } };
  const added = sent.filter(({ path }) => path.endsWith('interest/add'));
  expect(added.map(({ body }) => body)).toEqual([request, request]);

  host.settings.loggedIn = false;
  await act(async () => host.emit('QVN_LOGIN_STATE_CHANGED'));
  expect(screen.getByRole('button', { name: 'Add to For You Tab' })).toBeEnabled();
});

test.each([
  [false, 1],
  [true, 0],
])('where a hashtag’s interest is %s, %d hints explain its button', async (isAdded, hints) => {
  const measure = jest.spyOn(View.prototype, 'measureInWindow');
  measure.mockImplementation((answer) => answer(10, 300, 100, 100));
  const header = { title: '#temples', topicId: 'temples', addedToInterest: isAdded };
  answerFromSamples('', { 'header-info': header });
  await open('topic=temples');
  // The hint leaves time to look around.
  await wait();
  await wait();
  expect(screen.queryAllByRole('button', { name: /^Add hashtags as interests/ })).toHaveLength(
    hints,
  );
  if (!isAdded) await pressTwice('Add to For You Tab');
  // The hint shows the button once more.
  const drawn = screen.queryAllByText('Added to For You Tab', { includeHiddenElements: true });
  expect(drawn).toHaveLength(1 + hints);
  measure.mockRestore();
});

test('whoever logs in for an interest comes back to a page that knows it', async () => {
  host.settings.loggedIn = false;
  const exceptions: Record<string, object> = {};
  answerFromSamples('', exceptions);
  await open('topic=temples');
  await pressTwice('Add to For You Tab');
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://login']]);
  expect(getEvents('HASHTAG_LP_MY_INTEREST_BUTTON_CLICKED')).toEqual([]);

  await tellAppState('background');
  host.settings.loggedIn = true;
  exceptions['header-info'] = { title: '#temples', topicId: 'temples', addedToInterest: true };
  await tellAppState('active');
  await wait();
  await layOut();
  screen.getByRole('button', { name: 'Added to For You Tab' });
});

test('who leaves the application ends one visit, however many tabs were seen', async () => {
  answerFromSamples();
  await open('topic=temples');
  fireEvent.press(screen.getByRole('tab', { name: 'Recent' }));
  await wait();
  await layOut();
  await tellAppState('background');
  expect(getEvents('HASHTAG_LP_END_SESSION')).toMatchObject([
    { sessionEndReason: 'MOVE_TO_BACKGROUND', tab: 'Recent' },
  ]);
});

test('posts that fail come at the second try, whatever place in the list the link names', async () => {
  const exceptions: Record<string, number | undefined> = { 'top-contents': 500 };
  const sent = answerFromSamples('', exceptions);
  await open('topic=temples&cursor=20');
  screen.getByText('Failed to fetch feeds');
  exceptions['top-contents'] = undefined;
  await pressTwice('Retry');
  await layOut();
  screen.getByText('What to wear at Tanah Lot');
  const { body } = sent.findLast(({ path }) => path.endsWith('top-contents')) ?? {};
  expect(body).toEqual({ topic: 'temples', topics: [], cursor: null });
});

test.each([
  ['topic=quiet-corners', 2, 1],
  ['keyword=zeppelin', 1, 0],
  ['topic=keyword-50%25%20off', 1, 0],
])('%s has no posts, %d tabs and %d buttons for interests', async (query, tabs, buttons) => {
  answerFromSamples();
  await open(query);
  screen.getByText('No Posts Yet');
  expect(screen.getAllByRole('tab')).toHaveLength(tabs);
  expect(screen.queryAllByRole('button', { name: 'Add to For You Tab' })).toHaveLength(buttons);
});
