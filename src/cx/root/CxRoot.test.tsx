import { host } from '@host/testing/host';
import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { ROUTE_HELPCENTER_HOMEPAGE } from '@/cx/shared/cxConstants';
import type { CxPageProps } from '@/cx/shared/withCxPage';
import { queryClient } from '@/shared/queries/queryClient';
import { CxRoot } from './CxRoot';
import { cxScreenMap } from './cxScreenMap';

cxScreenMap[ROUTE_HELPCENTER_HOMEPAGE] = connectCxPage(
  ({ lang, country, currency }: CxPageProps) => (
    <Text>{`page for ${lang}, ${country}, ${currency}`}</Text>
  ),
);

const provider = () => host.modules.QVNUserProvider;

afterEach(() => queryClient.clear());

test('a page opens once the host has told who the customer is', async () => {
  let tellLoginState = (_: boolean) => {};
  provider().getLoginStateAsync = () =>
    new Promise((resolve) => {
      tellLoginState = resolve;
    });
  render(<CxRoot rootTag={1} />);
  await screen.findByText('Please wait a moment');
  expect(screen.queryByText(/page for/)).toBeNull();

  await act(async () => tellLoginState(true));
  screen.getByText('page for en, ID, IDR');
});

test('a host that tells nothing keeps nobody from help', async () => {
  provider().getLoginStateAsync = () => Promise.reject(new Error('Not now'));
  render(<CxRoot rootTag={1} />);
  await screen.findByText('page for null, null, null');
});

test('what the backend told one customer is gone when another is logged in', async () => {
  let tellAppState = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tellAppState = listener;
    return { remove() {} };
  });
  const bookings = ['bookings'];
  const comeBack = () => act(async () => tellAppState('active'));

  render(<CxRoot rootTag={1} />);
  await screen.findByText(/page for/);
  queryClient.setQueryData(bookings, ['1180420351']);
  await comeBack();
  expect(queryClient.getQueryData(bookings)).toEqual(['1180420351']);

  provider().getUserProfileIdAsync = async () => 'another';
  await comeBack();
  expect(queryClient.getQueryData(bookings)).toBeUndefined();
});
