import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList, ScrollView, View } from 'react-native';
import { ZNKHashtagDiscovery } from './ZNKHashtagDiscovery';

/** All that is drawn lies in view, one upon the other. */
const getBoundingClientRect = () => ({ left: 0, top: 0, width: 100, height: 100 });
for (const { prototype } of [View, ScrollView]) Object.assign(prototype, { getBoundingClientRect });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time = 500) => act(() => jest.advanceTimersByTimeAsync(time));

const events = () =>
  host.events.flatMap((event) => (event.kind === 'event' ? [event.properties] : []));

const reachEnd = async () => {
  fireEvent(screen.UNSAFE_getAllByType(FlatList)[0] as never, 'endReached');
  await wait(3000);
};

test.each([true, false])('a traveller who is logged in (%s) reads on', async (isLoggedIn) => {
  const exceptions: Record<string, number | undefined> = {};
  const sent = answerFromSamples('', exceptions);
  render(<ZNKHashtagDiscovery rootTag={1} isLoggedIn={isLoggedIn} />);
  await wait();
  const cursors = () =>
    sent.filter(({ path }) => path.endsWith('discovery/list')).map(({ body }) => body.cursor);
  screen.getByText('#beaches');
  exceptions['discovery/list'] = 404;
  await reachEnd();
  expect(cursors()).toEqual(isLoggedIn ? [null, '6'] : [null]);
  expect(screen.queryAllByText('Want more contents to explore?')).toHaveLength(isLoggedIn ? 0 : 1);
  if (!isLoggedIn) return;

  expect(screen.queryByText('#beaches')).toBeNull();
  exceptions['discovery/list'] = undefined;
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await wait();
  screen.getByText('#beaches');
  expect(cursors()).toEqual([null, '6', null]);
});

test('sections are reported once they were looked at, and end the visit when they open', async () => {
  answerFromSamples();
  render(<ZNKHashtagDiscovery rootTag={1} isLoggedIn />);
  await wait();
  await wait(2000);
  const seen = () =>
    events().filter(({ eventAction }) => eventAction === 'EXPLORE_DISCOVERYPAGE_SECTION_SEEN');
  expect(seen()).toEqual([]);
  await wait(2000);
  expect(seen()).toHaveLength(1);
  const [first] = JSON.parse(String(seen()[0].section));
  expect(first).toEqual({
    dataId: '#beaches',
    sectionName: '#beaches',
    sectionType: 'Hashtag',
    sectionPosition: 0,
  });
  expect(JSON.parse(String(seen()[0].content))[1]).toMatchObject({
    contentPosition: 1,
    isAutoPlay: true,
    topic: 'beaches',
  });

  host.events.length = 0;
  const [open] = screen.getAllByRole('button', { name: 'See all' });
  fireEvent.press(open);
  fireEvent.press(open);
  expect(events().map(({ eventAction }) => eventAction)).toEqual([
    'EXPLORE_DISCOVERYPAGE_END_SESSION',
    'EXPLORE_DISCOVERYPAGE_SECTION_CLICKED ',
  ]);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([
    ['quorvanta://explore/tags?topic=beaches&funnelSource=HashtagDiscoveryPage'],
  ]);
});
