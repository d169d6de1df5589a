import { answerFromSamples } from '@host/testing/answerFromSamples';
import { renderScreen } from '@host/testing/render';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View, type ViewProps } from 'react-native';
import type { ScreenComponent } from '@/shared/navigation/types';
import { queryClient } from '@/shared/queries/queryClient';
import { SurveyAgentPage } from './SurveyAgentPage';

const mockView = { View };
jest.mock('react-native-webview', () => ({
  WebView: ({ ref: _, ...props }: ViewProps & { ref: unknown }) => <mockView.View {...props} />,
}));

const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const Screen: ScreenComponent = (props) => (
  <QueryClientProvider client={queryClient}>
    <SurveyAgentPage {...props} />
  </QueryClientProvider>
);

function openPage(queryString?: Record<string, string>, exceptions = {}) {
  answerFromSamples('', exceptions);
  renderScreen(Screen, { params: { queryString } });
}

const address = 'https://survey.quorvanta.com/support/7?a=1&b=2';

test('the survey shows once its address is known to be allowed', async () => {
  const exceptions: Record<string, number | undefined> = { getFeatureControlData: 500 };
  openPage({ url: encodeURIComponent(address), formTitle: 'My%20survey' }, exceptions);
  screen.getByText('My survey');
  screen.getByText('Please wait...');
  await settle();
  exceptions.getFeatureControlData = undefined;
  fireEvent.press(screen.getByText('Try Again'));
  await settle();
  expect(screen.getByTestId('frame-csat-survey-page-webview').props.source.uri).toBe(address);
});

test('a link without a survey says so, under the usual title', async () => {
  openPage();
  await settle();
  screen.getByText('Quorvanta Support Survey');
  screen.getByText('Sorry, something went wrong');
  expect(screen.queryByTestId('frame-csat-survey-page-webview')).toBeNull();
});
