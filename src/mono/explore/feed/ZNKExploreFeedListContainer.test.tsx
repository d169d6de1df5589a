import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import type { FeatureControl } from '@/shared/featureControl/featureControlService';
import { ZNKExploreFeedListContainer } from './ZNKExploreFeedListContainer';

interface Opening {
  entryPoint?: string;
  isLoggedIn?: boolean;
  /** Remote settings that are other than usual. */
  features?: Record<string, FeatureControl | null>;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Until the answers are there, and the lists have drawn what they bring. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

async function openFeed({ entryPoint, isLoggedIn = true, features = {} }: Opening = {}) {
  const { getFeature } = host.modules.QVNFeatureControl;
  host.modules.QVNFeatureControl.getFeature = async (name) =>
    name in features ? features[name] : getFeature(name);
  render(
    <ZNKExploreFeedListContainer rootTag={7} isLoggedIn={isLoggedIn} entryPoint={entryPoint} />,
  );
  await settle();
}

/** The host calls a function of the feed. */
const callFeed = (functionName: string) =>
  act(async () =>
    DeviceEventEmitter.emit('VINTREL_NATIVE_CALL_7', { functionName, callbackId: 1 }),
  );

const tab = (type: string, more?: object): FeatureControl => ({
  enabled: true,
  properties: { type, label: type, ...more },
});

/** The feed's own events, with what is asked for of each. */
const events = (...fields: string[]) =>
  host.events.flatMap((record) => {
    const { eventAction, ...properties } = 'properties' in record ? record.properties : {};
    if (record.kind !== 'event' || !/TAB|TOP|FOLLOW|SUBMIT|END_SESS/.test(String(eventAction))) {
      return [];
    }
    const name = String(eventAction).replace('EXPLORE_FEED_', '');
    return [[name, ...fields.map((field) => properties[field]).filter(Boolean)].join(' ')];
  });

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test.each<[entryPoint: string | undefined, tab: string, path: string, topics: string[]]>([
  [undefined, 'For You', 'feeds', []],
  ['quorvanta://explore?tab=for_you&filter=food', 'For You', 'feeds', ['food']],
  ['quorvanta://explore?tab=for_you&filter=Food', 'For You', 'feeds', []],
  ['quorvanta://explore?filter=food', 'For You', 'feeds', []],
  ['tab=TRENDING&filter=japan', 'Trending', 'trending/feeds', ['japan']],
  ['quorvanta://explore?tab=elsewhere', 'For You', 'feeds', []],
])('opened with %s, the feed begins with %s', async (entryPoint, shownTab, path, topics) => {
  const sent = answerFromSamples();
  // A topic of the remote settings that has no name of its own is chosen by nobody.
  const chip = { deeplink: 'quorvanta://explore/preference', image: 'https://example.com/i.png' };
  const features = {
    'explore-manage-interest-button': { enabled: false, properties: chip },
    'explore-trends-now-button': { enabled: false, properties: {} },
  };
  await openFeed({ entryPoint, features });
  screen.getByRole('tab', { name: shownTab, selected: true });
  const requests = sent.filter(({ path }) => path.endsWith('/feeds'));
  expect(requests).toMatchObject([
    { path: `/v2/explore/${path}`, body: path === 'feeds' ? { topics } : { filters: topics } },
  ]);
});

test('a finger chooses nothing where the topics are still to come', async () => {
  const sent = answerFromSamples();
  render(<ZNKExploreFeedListContainer rootTag={7} isLoggedIn />);
  const room = await screen.findByText(' ', { includeHiddenElements: true });
  fireEvent.press(room);
  await settle();
  const requests = sent.filter(({ path }) => path.endsWith('/feeds'));
  expect(requests).toMatchObject([{ body: { topics: [] } }]);
});

test('a tab shows its page, opens its link, or goes back to its top', async () => {
  answerFromSamples();
  await openFeed({
    features: {
      'explore-tab': {
        enabled: true,
        properties: { group: ['deals', 'unclear', 'mine', 'others'] },
      },
      unclear: { enabled: true },
      deals: tab('Switch', { label: 'Deals', deeplink: 'quorvanta://promo' }),
      mine: tab('For You'),
      others: tab('Trending'),
    },
  });
  const pressTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
  screen.getByRole('tab', { name: 'For You', selected: true });
  pressTab('Trending');
  await settle();
  pressTab('Deals');
  pressTab('Deals');
  screen.getByRole('tab', { name: 'Trending', selected: true });
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://promo']]);
  expect(events('activeTab', 'tab')).toEqual([
    'TAB_CLICK For You Trending',
    'TAB_CLICK Trending Switch',
    'TAB_CLICK Trending Switch',
  ]);

  host.events.length = 0;
  pressTab('Trending');
  await callFeed('onCurrentTabReselected');
  expect(events()).toEqual(Array(4).fill('BACK_TO_TOP'));
});

test('the feed tells where its reader came from, until another link says otherwise', async () => {
  answerFromSamples();
  for (const entryPoint of ['?funnelSource=home&funnel_source=mail', undefined, '?tab=live']) {
    await openFeed({ entryPoint });
    fireEvent.press(screen.getByRole('tab', { selected: true }));
    screen.unmount();
  }
  expect([...new Set(events('funnelSource', 'url'))]).toEqual([
    'BACK_TO_TOP home ?funnelSource=home&funnel_source=mail',
    'BACK_TO_TOP ?tab=live',
  ]);
});

test('whoever logs in or out while the feed is open gets their own topics and posts', async () => {
  const sent = answerFromSamples();
  await openFeed({ entryPoint: '?tab=for_you&filter=food', isLoggedIn: false });
  sent.length = 0;
  screen.rerender(
    <ZNKExploreFeedListContainer rootTag={7} isLoggedIn entryPoint="?tab=for_you&filter=food" />,
  );
  await settle();
  expect(sent).toMatchObject([
    { path: '/v2/explore/feeds', body: { cursor: null, topics: ['food'] } },
    { path: '/v2/explore/topics', body: {} },
  ]);

  sent.length = 0;
  host.settings.loggedIn = false;
  act(() => host.emit('QVN_LOGIN_STATE_CHANGED'));
  await settle();
  expect(sent).toMatchObject([{ path: '/v2/explore/feeds' }]);
});

test('without tabs the feed can be tried again', async () => {
  answerFromSamples();
  const features: Opening['features'] = { 'explore-tab': null };
  await openFeed({ features });
  screen.getByText('Failed to Load Posts');
  features['explore-tab'] = { enabled: true, properties: { group: ['explore-tab-live'] } };
  press('Retry');
  await settle();
  expect(screen.queryByText('Failed to Load Posts')).toBeNull();
  expect(screen.queryByRole('tab')).toBeNull();
  expect(screen.queryByRole('button', { name: /^Upload/ })).toBeNull();
});

test('hashtags take the place of what is trending, where a remote setting wants them', async () => {
  const sent = answerFromSamples();
  await openFeed({
    entryPoint: '?tab=trending&filter=japan',
    features: { 'explore-trending-hashtag': { enabled: true } },
  });
  expect(sent.map(({ path }) => path.replace('/v2/explore/', '')).sort()).toEqual([
    'discovery/list',
    'trending/filters',
  ]);
});

test('the feed explains itself only while the host shows it', async () => {
  answerFromSamples();
  const measure = jest.spyOn(View.prototype, 'measureInWindow');
  measure.mockImplementation((answer) => answer(10, 300, 100, 100));
  await openFeed();
  await callFeed('onSelectAnotherTab');
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByRole('button', { name: /^Scroll feed/ })).toBeNull();
  await callFeed('onExploreTabSelected');
  await settle();
  screen.getByRole('button', { name: /^Scroll feed/ });
  measure.mockRestore();
});

test('people are followed and left again, a refusal is told, and the next traveller follows nobody', async () => {
  answerFromSamples('new-explorer');
  await openFeed({ entryPoint: '?tab=following' });
  press('Follow, rizky.dives');
  press('Follow, rizky.dives');
  await settle();
  screen.getByText('You follow rizky.dives now.');
  press('Following, rizky.dives');
  await settle();
  screen.getByRole('button', { name: 'Follow, rizky.dives', disabled: false });
  press('Follow, closed.account');
  await settle();
  screen.getByText('This traveller can’t be followed any more.');
  screen.getByRole('button', { name: 'Follow, closed.account', disabled: false });
  press('Follow, hana');
  await settle();
  for (const isLoggedIn of [false, true]) {
    screen.rerender(
      <ZNKExploreFeedListContainer
        rootTag={7}
        isLoggedIn={isLoggedIn}
        entryPoint="?tab=following"
      />,
    );
    await settle();
  }
  screen.getByRole('button', { name: 'Follow, hana' });
  expect(events('activeTab', 'attribute')).toEqual(
    ['rizky.dives follow', 'rizky.dives unfollow', 'closed.account follow', 'hana follow'].map(
      (step) => {
        const [username, action] = step.split(' ');
        return `FOLLOW_EMPTY_STATE_CLICK_FOLLOW FOLLOW EMPTY STATE ${JSON.stringify({ username, action })}`;
      },
    ),
  );
});

test('whoever isn’t logged in is sent there to follow somebody', async () => {
  const sent = answerFromSamples('new-explorer');
  await openFeed({ entryPoint: '?tab=following', isLoggedIn: false });
  press('Follow, rizky.dives');
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://login']]);
  expect([events(), sent.filter(({ path }) => path.endsWith('/follow'))]).toEqual([[], []]);
});

test('a new post begins with its kind', async () => {
  answerFromSamples();
  await openFeed({ features: { 'explore-submit-photo': { enabled: false } } });
  press(/^Upload/);
  expect(screen.queryByText('Photos and videos')).toBeNull();
  press('Review of a hotel');
  // An iPhone would close the page of the application in place of the tray.
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://hotel/review']]);
  expect(events('submissionContentType', 'sessionEndReason')).toEqual([
    'SUBMIT_BUTTON_CLICKED',
    'SUBMIT_CONTENT_TYPE_CLICKED REVIEW',
    'END_SESSION SUBMISSION_PAGE',
  ]);
});

const submission = (properties: object): Opening['features'] => ({
  'explore-submission-button': { enabled: true, properties: { ...properties } },
});
const link = { 'use-deeplink-redirection': 'quorvanta://user/post/new' };

test.each([
  ['opens a link', submission({ ...link, entryPoints: ['any'] }), ['quorvanta://user/post/new']],
  ['is hidden without kinds of posts', submission({ ...link, entryPoints: [] }), undefined],
  ['is hidden when a kind is unknown', submission({ entryPoints: ['any'] }), undefined],
])('the button for new posts %s', async (_, features, opened) => {
  answerFromSamples();
  await openFeed({ features });
  const button = screen.queryByRole('button', { name: /^Upload/ });
  expect(Boolean(button)).toBe(Boolean(opened));
  if (button) fireEvent.press(button);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual(opened ? [opened] : []);
});
