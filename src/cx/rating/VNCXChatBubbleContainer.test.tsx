import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/shared/queries/queryClient';
import type { CxSurveyDetail } from './useAgentSurvey';
import { VNCXChatBubbleContainer } from './VNCXChatBubbleContainer';

const RATING = 'sendSupportTicketRating';
const failure = 'Sorry, there was something wrong. Please try again.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const pass = (time = 50) => act(() => jest.advanceTimersByTimeAsync(time));

async function open(detail: CxSurveyDetail, exceptions: Record<string, number | object> = {}) {
  const sent = answerFromSamples('', exceptions);
  const draw = (change?: CxSurveyDetail) => (
    <VNCXChatBubbleContainer
      rootTag={1}
      channelId="support"
      messageId="m7"
      vintrelCxDetail={JSON.stringify({
        type: 'CRM_CLOSED_TICKET_SURVEY',
        ticketId: '512',
        ...detail,
        ...change,
      })}
    />
  );
  render(draw());
  await pass();
  return {
    ratings: () => sent.filter(({ path }) => path.endsWith(RATING)).map(({ body }) => body),
    change: (change: CxSurveyDetail) => screen.rerender(draw(change)),
  };
}

const countStars = () => screen.queryAllByTestId(/star-\d-filled$/).length;
const pressStar = (star: number) => fireEvent.press(screen.getByLabelText(`${star}★`));

test('two quick taps on a star send one rating and open its form', async () => {
  const surveyFormUrl = "https://survey.quorvanta.com/support/m7?rating=4&for=Ayu's(1)";
  const { ratings } = await open({}, { [RATING]: { surveyFormUrl } });
  expect(host.events).toMatchObject([
    { name: 'cc.eventAction' },
    { name: 'cc.eventPropertiesSurvey' },
  ]);
  pressStar(4);
  pressStar(4);
  await pass();
  expect(ratings()).toEqual([
    { channelId: 'support', messageId: 'm7', surveyRating: 4, version: 1 },
  ]);
  const [[link]] = callsTo('QVNDeeplink', 'openURL') as string[][];
  expect(Object.fromEntries(new URL(link).searchParams)).toEqual({
    url: surveyFormUrl,
    formTitle: 'Quorvanta Support Survey',
  });
  // Some who read a link take these signs for its end.
  expect(link).not.toMatch(/['()!*]/);
  screen.getByText("Thank you, we're so glad our support could help you!");
  expect(countStars()).toBe(4);
  // The form needs a moment to cover the chat.
  for (const count of [1, 2]) {
    fireEvent.press(screen.getByText('Tell us'));
    await pass(1000);
    expect(ratings()).toHaveLength(count);
  }
});

test.each`
  variant             | answer                   | starsLeft
  ${'WITHOUT_BUTTON'} | ${500}                   | ${0}
  ${'WITHOUT_BUTTON'} | ${{ surveyFormUrl: '' }} | ${0}
  ${'WITH_BUTTON'}    | ${500}                   | ${2}
`('$variant: a failure shows for four seconds and leaves $starsLeft stars', async (row) => {
  await open({ variant: row.variant }, { [RATING]: row.answer });
  const isButton = row.variant === 'WITH_BUTTON';
  const submit = () => fireEvent.press(screen.getByRole('button', { name: /Submit|Try again/ }));
  if (isButton) expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  const fail = async () => {
    pressStar(2);
    if (isButton) submit();
    await pass();
  };
  await fail();
  screen.getByText(failure);
  expect(countStars()).toBe(row.starsLeft);
  await pass(3000);
  await fail();
  await pass(3000);
  screen.getByText(failure);
  await pass(1000);
  expect(screen.queryByText(failure)).toBeNull();
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([]);
});

test('a rating that the host knows is thanked for, and stays when the form fails', async () => {
  const { ratings, change } = await open({ rating: '3' }, { [RATING]: 500 });
  expect(host.events).toEqual([]);
  screen.getByText('Thanks for sharing your feedback!');
  change({ rating: 1 });
  screen.getByText("We are sorry we couldn't help");
  fireEvent.press(screen.getByText('Tell us'));
  await pass();
  screen.getByText('Try again');
  expect(ratings()).toMatchObject([{ surveyRating: 1 }]);
  expect(countStars()).toBe(1);
});

test('a message of another kind draws nothing', async () => {
  await open({ type: 'toString' });
  expect(screen.toJSON()).toBeNull();
});
