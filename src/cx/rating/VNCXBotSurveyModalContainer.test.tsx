import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/shared/queries/queryClient';
import { VNCXBotSurveyModalContainer } from './VNCXBotSurveyModalContainer';

const SEND = 'sendSupportTicketRating';
const CLOSE = 'closeSupportTicketRating';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

async function open(exceptions: Record<string, number | object | undefined> = {}) {
  const sent = answerFromSamples('', exceptions);
  render(<VNCXBotSurveyModalContainer rootTag={1} channelId="vexo" messageId="m1" />);
  await settle();
  return () => sent.map(({ path }) => path.split('/').at(-1)).filter((name) => name !== 'image');
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

const closings = () =>
  callsTo('VintrelEventNotifier', 'onNotify').filter(([, , type]) => type === 'onModalClose');

test.each`
  system       | requests                | notices
  ${'android'} | ${[SEND, CLOSE, CLOSE]} | ${1}
  ${'ios'}     | ${[SEND, CLOSE]}        | ${0}
`('on $system a rating opens the form and closes the dialog: $notices', async (row) => {
  setPlatform(row.system);
  const getRequests = await open({ [CLOSE]: { success: false } });
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await press('5★');
  await press('Submit');
  expect(getRequests()).toEqual(row.requests);
  expect(callsTo('QVNDeeplink', 'openURL')).toHaveLength(1);
  expect(closings()).toHaveLength(row.notices);
});

test('a failure can be tried again with the same stars, and closing waits for nothing', async () => {
  setPlatform('ios');
  const exceptions: Record<string, number | undefined> = { [CLOSE]: 500 };
  const getRequests = await open(exceptions);
  await press('2★');
  await press('Submit');
  screen.getByText('Sorry, there was something wrong. Please try again.');
  exceptions[CLOSE] = undefined;
  await press('Try Again');
  expect(getRequests()).toEqual([SEND, CLOSE, SEND, CLOSE]);
  expect(callsTo('QVNDeeplink', 'openURL')).toHaveLength(1);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(closings()).toHaveLength(1);
  await settle();
});
