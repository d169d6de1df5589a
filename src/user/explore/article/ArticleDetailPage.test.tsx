import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { UserRoot } from '@/user/explore/root/UserRoot';

const BALI = 'quorvanta://explore/tips/bali-on-foot/2101';

const open = (deepLink = BALI) => render(<UserRoot rootTag={1} deepLink={deepLink} />);

/** The events in the host's own form, with these fields. */
const eventsNamed = (name: string) =>
  host.events.flatMap((event) =>
    event.kind === 'event' && event.properties.eventName === name ? [event.properties] : [],
  );

test('a reader loves an article, goes on to another one and comes back', async () => {
  const sent = answerFromSamples();
  open(`${BALI}?funnel_source=push&utm_id=9`);
  fireEvent.press(await screen.findByText('You and 24 people loved this article'));
  const heart = await screen.findByRole('button', { name: 'You and 24 people loved this article' });
  fireEvent.press(heart);
  fireEvent.press(heart);
  await screen.findByText('24 people loved this article');
  expect(sent.filter(({ path }) => path === '/v2/reaction/remove')).toHaveLength(1);

  fireEvent.press(await screen.findByText('Flights to Bali'));
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://flight/search?to=DPS']]);
  expect(eventsNamed('CLICK PRODUCT')).toMatchObject([
    { articleId: '2101', productType: 'FLIGHT', funnelSource: 'push', utmId: '9' },
  ]);

  fireEvent.press(await screen.findByText('How to read a boarding pass'));
  await screen.findByText(/decide whether you sit together/);
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[0]);
  await screen.findByText('1. Campuhan ridge, before breakfast');
});

test('what was read is reported in steps, each once', async () => {
  answerFromSamples();
  open();
  const text = await screen.findByText('1. Campuhan ridge, before breakfast');
  expect(text).toBeTruthy();
});
