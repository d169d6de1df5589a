import { callsTo, host } from '@host/testing/host';
import { act, render, screen } from '@testing-library/react-native';
import { View, type ViewProps } from 'react-native';
import { WebPage } from './WebPage';

const mockView = { View };
jest.mock('react-native-webview', () => ({
  WebView: ({ ref: _, ...props }: ViewProps & { ref: unknown }) => <mockView.View {...props} />,
}));

const session = 'qvn=lifetime-7f3a; qvs=session-19c2';

async function open(uri: string, mayLoad?: (address: string) => boolean) {
  render(<WebPage title="Article" uri={uri} withSession mayLoad={mayLoad} testID="page" />);
  await act(async () => {});
  return screen.queryByTestId('page')?.props;
}

test.each`
  uri                                           | cookie
  ${'https://www.quorvanta.com/en-id/explore'}  | ${session}
  ${'https://www.quorvanta.com.evil.example/a'} | ${undefined}
  ${'https://insurer.example/claim'}            | ${undefined}
  ${'http://localhost:9200/en-id/explore'}      | ${undefined}
`('$uri learns the session: $cookie', async ({ uri, cookie }) => {
  expect((await open(uri))?.source).toEqual({ uri, headers: cookie && { Cookie: cookie } });
});

test('without a session the page is shown all the same, and a script in place of an address never', async () => {
  jest.spyOn(host.modules.QVNUserProvider, 'getQvContextAsync').mockRejectedValue(new Error());
  expect((await open('https://www.quorvanta.com/'))?.source.headers).toBeUndefined();
  screen.unmount();
  expect(await open('javascript:alert(1)')).toBeUndefined();
  screen.getByText('Oops, the system encountered a temporary error');
});

const survey = 'https://survey.example/1';

test.each`
  url                               | isTopFrame | isLoaded | opened
  ${survey}                         | ${true}    | ${true}  | ${[]}
  ${'https://survey.example/2'}     | ${true}    | ${true}  | ${[]}
  ${'https://evil.example/'}        | ${true}    | ${false} | ${[]}
  ${'https://films.example/player'} | ${false}   | ${true}  | ${[]}
  ${'quorvanta://hotel/detail/1'}   | ${true}    | ${false} | ${[['quorvanta://hotel/detail/1']]}
  ${'quorvanta://hotel/detail/1'}   | ${false}   | ${false} | ${[]}
  ${'javascript:alert(1)'}          | ${true}    | ${false} | ${[]}
`('a link to $url is loaded: $isLoaded', async ({ url, isTopFrame, isLoaded, opened }) => {
  const page = await open(survey, (address) => address.startsWith('https://survey.example/'));
  expect(page?.onShouldStartLoadWithRequest({ url, isTopFrame })).toBe(isLoaded);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual(opened);
});
