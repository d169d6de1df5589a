import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Share } from 'react-native';
import { UserRoot } from '@/user/explore/root/UserRoot';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const BALI = 'quorvanta://explore/tips/bali-on-foot/2101';
const FIRST_WALK = '1. Campuhan ridge, before breakfast';

/** Long enough for all answers. */
const wait = () => act(() => jest.advanceTimersByTimeAsync(600));

async function open(deepLink = BALI) {
  render(<UserRoot rootTag={1} deepLink={deepLink} />);
  await wait();
}

async function press(text: string | RegExp) {
  fireEvent.press(screen.getByText(text));
  await wait();
}

const eventsNamed = (name: string) =>
  host.events.flatMap((event) =>
    event.kind === 'event' && event.properties.eventName === name ? [event.properties] : [],
  );

const goBack = async () => {
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[0]);
  await wait();
};

test('a reader takes a like back, follows a link and another article, and returns', async () => {
  const sent = answerFromSamples();
  await open(`${BALI}?funnel_source=push&utm_id=9`);
  const heart = screen.getByRole('button', { name: 'You and 24 people loved this article' });
  fireEvent.press(heart);
  // A finger that comes down now may still be there when the answer comes.
  expect(heart).toBeDisabled();
  fireEvent.press(heart);
  await wait();
  // Android has to be told so.
  expect(heart).toHaveProp('accessibilityState', { selected: false, disabled: false });
  screen.getByText('24 people loved this article');
  expect(sent.filter(({ path }) => path === '/v2/reaction/remove')).toHaveLength(1);
  expect(eventsNamed('UNLIKE REACTION')).toMatchObject([{ articleId: '2101', result: 'SUCCESS' }]);

  expect(host.events).toContainEqual(
    expect.objectContaining({ kind: 'segment', table: 'content_article_unlike_reaction' }),
  );

  await press('Kayumanis Ubud');
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://hotel/detail/30418']]);
  expect(eventsNamed('CLICK PRODUCT')).toMatchObject([
    { articleId: '2101', productType: 'HOTEL', funnelSource: 'push', utmId: '9' },
  ]);

  await press('How to read a boarding pass');
  screen.getAllByText(/decide whether you sit together/);
  await goBack();
  screen.getByText(FIRST_WALK);
});

test('what was read is reported in steps, each once', async () => {
  answerFromSamples();
  await open('quorvanta://explore/tips/paying-abroad/2104');
  const text = screen.getByText(/when cash still wins/);
  fireEvent(text, 'layout', { nativeEvent: { layout: { height: 2000 } } });
  const { height } = Dimensions.get('window');
  for (const share of [0.2, 0.8, 0.3, 1, 1.2]) {
    const contentOffset = { y: 2000 * share - height };
    fireEvent(text, 'momentumScrollEnd', { nativeEvent: { contentOffset } });
  }
  const steps = eventsNamed('SCROLL ARTICLE').map(({ readProgress }) => readProgress);
  expect(steps).toEqual(['25', '50', '75', '100']);
});

test('whoever logs out leaves no like behind', async () => {
  answerFromSamples();
  await open();
  screen.getByRole('button', { name: 'You and 24 people loved this article' });
  host.settings.loggedIn = false;
  act(() => host.emit('QVN_LOGIN_STATE_CHANGED'));
  await wait();
  screen.getByRole('button', { name: 'Be the first to love this article!' });
});

test('a guest who loves an article is asked to log in', async () => {
  host.modules.QVNUserProvider.getLoginState = () => false;
  const sent = answerFromSamples();
  await open();
  fireEvent.press(screen.getByRole('button', { name: 'Be the first to love this article!' }));
  await wait();
  await press('Log In and Continue');
  expect(callsTo('QVNScreenNavigation', 'navigateToLogin')).toEqual([['orvel', 'orvel', 'Others']]);
  expect(sent.filter(({ path }) => path.startsWith('/v2/reaction'))).toEqual([]);
});

test.each([
  ['is unknown', { status: 'NOT_FOUND' }],
  ['is refused', 500],
])('an article that %s can be tried again, and left', async (_why, failure) => {
  const exceptions: Record<string, number | object | undefined> = { getViewDescription: failure };
  answerFromSamples('', exceptions);
  await open();
  screen.getByText('There’s No New Tale to Tell');

  exceptions.getViewDescription = undefined;
  await press('Try Again');
  screen.getByText('More stories for you');
  expect(eventsNamed('LOAD_ARTICLE')).toMatchObject([
    { entryPoint: BALI, result: 'FAILED' },
    { entryPoint: BALI, result: 'SUCCESS', articleId: '2101' },
  ]);
  await goBack();
  expect(callsTo('QVNScreenNavigation', 'finish')).toHaveLength(1);
});

test('what to read next leaves out what an answer leaves out', async () => {
  const items = [
    { id: '1', link: BALI },
    { attributes: { title: 'No way there' } },
    { link: BALI, attributes: { title: 'Once more' } },
  ];
  answerFromSamples('', { related: { articleSection: { title: 'Go on', items } } });
  await open();
  screen.getByText('Once more');
  expect(screen.queryByText('No way there')).toBeNull();
  expect(eventsNamed('LOAD SUGGESTED ARTICLE')).toHaveLength(1);
});

test('what is shared of an article is its web page, once however fast the taps', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'dismissedAction' });
  answerFromSamples();
  await open();
  for (const button of screen.getAllByRole('button', { name: 'Share' })) {
    fireEvent.press(button);
    fireEvent.press(button);
  }
  expect(eventsNamed('SHARE ARTICLE')).toHaveLength(1);
  const site = 'https://m.quorvanta.com/explore/tips';
  const article = `${site}/bali-on-foot-five-walks-between-rice-and-sea/2101`;
  expect(share.mock.calls.map(([content]) => content)).toMatchObject([
    { message: '', url: article },
    { message: '', url: `${site}/what-to-pack-for-the-rainy-season/2102` },
    {},
    {},
    {},
    { message: `Bali on foot: five walks between rice and sea: ${article}` },
  ]);
});
