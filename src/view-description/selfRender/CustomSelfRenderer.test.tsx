import { answerRequests } from '@host/testing/backend';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ZNKContainer, ZNKSnackbarContainer } from '@/kits/znk';
import { MerchandisingFeed } from '@/merchandising/MerchandisingFeed';
import { ExtendedViewDescription } from '../ExtendedViewDescription';

jest.mock('@/merchandising/MerchandisingFeed', () => ({ MerchandisingFeed: jest.fn(() => null) }));
jest.useFakeTimers();

const URL = 'https://user-campaign.api.quorvanta.com/coupon';

const show = (node: object) =>
  render(
    <ZNKContainer>
      <ExtendedViewDescription data={[{ id: 'offer', componentName: 'SelfRender', ...node }]} />
    </ZNKContainer>,
  );

const title = (text: string) => [{ id: 'text', componentName: 'Title', text }];

const settle = () => act(async () => {});

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

describe('a feed', () => {
  const section = { sectionId: 'hotels', items: [{ id: 1 }] };

  test.each([
    ['a page', {}, { sections: [section] }, { sections: [section] }],
    ['one section', { sectionId: 'hotels' }, section, { sections: [section] }],
    ['a section without items', { sectionId: 'hotels' }, { items: [] }, { sections: [] }],
    ['no page', {}, { message: 'Closed' }, undefined],
    ['no answer', { sectionId: 'hotels' }, undefined, undefined],
  ])('of %s', async (_what, spec, components, data) => {
    answerRequests('no answer');
    show({
      renderer: 'FeedViewDescription',
      api: { fullUrl: URL, spec: { pageName: 'home', ...spec } },
      components,
    });
    await settle();
    const drawn = jest.mocked(MerchandisingFeed).mock.calls.at(-1)?.[0];
    expect(drawn).toEqual(data && expect.objectContaining({ data, pageName: 'home', ...spec }));
  });
});

describe('a state that the backend knows', () => {
  const extra = {
    stateField: 'state',
    clickableStates: ['OPEN', 'DEFAULT'],
    targetApi: { fullUrl: URL, spec: { id: 7 }, path: '/claim' },
    states: { DEFAULT: title('No coupon'), OPEN: title('Claim it'), TAKEN: title('Claimed') },
  };
  const showState = (components: object, changes: object = {}) =>
    show({ renderer: 'StateComponent', extra: { ...extra, ...changes }, components });

  test.each([
    [{ success: 'true', message: 'It is yours', state: 'TAKEN' }, 'Claimed', 'POSITIVE'],
    [{ success: 1, message: 'Come back later', state: '' }, 'No coupon', 'ALERT'],
  ])('follows the answer to a press: %j', async (answer, expected, variant) => {
    const showSnackbar = jest.spyOn(ZNKSnackbarContainer, 'show');
    const sent = answerRequests({ status: 200, data: answer });
    showState({ state: 'OPEN' });
    await press('Claim it');
    await press(expected);
    expect(sent).toMatchObject([{ url: URL, body: { data: { id: 7 } } }]);
    const { message } = answer;
    expect(showSnackbar.mock.calls).toMatchObject([[{ message, variant, position: 'top' }]]);
  });

  test('stays after a failure, and can be pressed again', async () => {
    const sent = answerRequests({ status: 500 });
    showState({ state: 'OPEN' });
    await press('Claim it');
    await press('Claim it');
    expect(sent).toHaveLength(2);
  });

  test('draws nothing without a description of it', async () => {
    showState({ state: 'PAUSED' });
    await settle();
    expect(screen.queryByText(/coupon|claim/i)).toBeNull();
  });
});

describe('a reminder', () => {
  const trackingSpec = {
    set: { eventName: 'set' },
    remove: { eventName: 'removed', page: 'sale' },
  };
  const node = {
    renderer: 'LocalNotificationComponent',
    trackingSpec,
    extra: {
      uniqueId: 'sale',
      time: 1731548100,
      title: 'The sale is on',
      message: 'Until midnight',
      deepLink: 'quorvanta://sale',
      reminderSetMessage: 'We will tell you',
      reminderFailedSetMessage: 'The phone refused',
      reminderRemovedMessage: 'Removed',
      states: { DEFAULT: title('Remind me'), SET: title('Forget it') },
    },
  };

  test('is set, found again and removed', async () => {
    const first = show(node);
    await settle();
    await press('Remind me');
    screen.getByText('We will tell you');
    screen.getByText('Forget it');
    first.unmount();

    show(node);
    await settle();
    await press('Forget it');
    screen.getByText('Removed');
    screen.getByText('Remind me');
    const content = { contentTitle: 'The sale is on', contentMessage: 'Until midnight' };
    expect(callsTo('QVNLocalNotificationScheduler', 'schedule')).toEqual([
      ['PROMO', 'sale', 1731548100, content, 'quorvanta://sale', expect.any(Function)],
    ]);
    expect(callsTo('QVNLocalNotificationScheduler', 'cancel')).toEqual([['PROMO', 'sale']]);
    expect(host.events).toEqual([
      { kind: 'event', name: 'set', properties: { result: 'SUCCESS' } },
      { kind: 'event', name: 'removed', properties: { page: 'sale' } },
    ]);
  });

  test('is refused by the phone', async () => {
    host.modules.QVNLocalNotificationScheduler.schedule = (...reminder) => reminder[5](false);
    show(node);
    await settle();
    await press('Remind me');
    screen.getByText('The phone refused');
    screen.getByText('Remind me');
    expect(host.events).toMatchObject([{ properties: { result: 'FAILED' } }]);
  });
});
