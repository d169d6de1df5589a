import { answerRequests } from '@host/testing/backend';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { InAppSurveyTray } from './InAppSurveyTray';

const handleSubmit = jest.fn();

const optionTexts = {
  InApp_Call_Survey_Options_Positive: { Quick: 'It was quick', Other: 'Other' },
  InApp_Call_Survey_Options_Negative: { Slow: 'It was slow', Other: 'Other' },
};

function openSurvey(...answers: Parameters<typeof answerRequests>) {
  const sent = answerRequests(...answers);
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: 0 } } });
  render(
    <QueryClientProvider client={client}>
      <InAppSurveyTray
        surveyText={{
          Good_Vote_Label: 'Good',
          Poor_Vote_Label: 'Poor',
          Submit_Button_Label: 'Send',
        }}
        handleSubmit={handleSubmit}
        onDismiss={() => {}}
      />
    </QueryClientProvider>,
  );
  return sent;
}

const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));
/** Until every answer is there and nothing moves. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const submit = () => screen.getByRole('button', { name: 'Send' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a vote with a reason can be sent; another vote starts anew', async () => {
  openSurvey({
    status: 200,
    data: { result: { positive: ['Quick'], negative: ['Slow'] }, ...optionTexts },
  });
  press('Good', 'radio');
  await settle();
  press('Solved');
  expect(submit()).toBeDisabled();
  press('It was quick');
  press('Good', 'radio');
  expect(submit()).toBeEnabled();

  press('Poor', 'radio');
  expect(submit()).toBeDisabled();
  press('It was slow');
  press('Other');
  fireEvent.changeText(screen.getByTestId('input-customer-feedback'), 'so\r\nslow');
  screen.getByText('6/500', { exact: false });
  press('Not solved');
  fireEvent.press(submit());
  expect(handleSubmit.mock.calls).toEqual([
    [{ rating: -1, text: '{"caseSolved":"NOT_SOLVED","notes":["Slow","Other {soslow}"]}' }],
  ]);
});

test('without the list of reasons the customer can still word one', async () => {
  const sent = openSurvey({ status: 500 }, { status: 200, data: optionTexts });
  press('Good', 'radio');
  await settle();
  expect(sent.at(-1)?.body).toMatchObject({
    data: {
      InApp_Call_Survey_Options_Positive: ['Other'],
      InApp_Call_Survey_Options_Negative: ['Other'],
    },
  });
  press('Other');
  expect(submit()).toBeEnabled();
});
