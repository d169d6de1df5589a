import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { contentService } from '@/shared/services/clients/contentService';
import { UserRoot } from '@/user/explore/root/UserRoot';

/** The service's end of the connection that was opened last. */
let socket: PreviewSocket;

class PreviewSocket {
  onopen = () => {};
  onmessage = (_event: { data: string }) => {};
  send = jest.fn();
  close = jest.fn();

  constructor(readonly address: string) {
    socket = this;
  }
}

const realSocket = global.WebSocket;
beforeEach(() => {
  jest.useFakeTimers();
  global.WebSocket = PreviewSocket as never;
});
afterEach(() => {
  global.WebSocket = realSocket;
  jest.useRealTimers();
});

const wait = () => act(() => jest.advanceTimersByTimeAsync(600));

async function open(toolName: string) {
  answerFromSamples();
  const root = render(
    <UserRoot rootTag={1} deepLink={`quorvanta://explore/preview/${toolName}/7001`} />,
  );
  await wait();
  return root;
}

const show = async (...nodes: object[]) => {
  act(() => socket.onmessage({ data: JSON.stringify(nodes) }));
  await wait();
};

async function press(text: string) {
  fireEvent.press(screen.getByText(text));
  await wait();
}

test('an editor sees the latest description, its events and what the backend answers', async () => {
  const { unmount } = await open('orvel');
  screen.getByText('WebSocket is not connected');
  expect(socket.address).toBe('wss://preview.api.quorvanta.com/?platform=ios');
  await act(async () => socket.onopen());
  expect(JSON.parse(socket.send.mock.calls[0][0])).toEqual({
    id: '7001',
    toolName: 'orvel',
    event: 'SUBSCRIBE',
  });

  await show({ id: 'a', componentName: 'Title', text: 'First try' });
  await show({
    id: 'b',
    componentName: 'DeepLinkButton',
    label: 'To Bali',
    deepLink: 'quorvanta://flight',
    trackingSpec: { click: { place: 'DPS' } },
  });
  expect(screen.queryByText('First try')).toBeNull();
  act(() => socket.onmessage({ data: '[{' }));

  await press('To Bali');
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://flight']]);
  expect(JSON.stringify(host.events)).not.toContain('CLICK PRODUCT');
  await act(async () => {
    await contentService.fetch('POST', '/v2/cms/getViewDescription', { url: 'x/1' });
    await contentService.fetch('POST', '/v2/unknown').catch(() => {});
  });

  await press('Log');
  expect(screen.getAllByText(/ (ERROR|TRACKING|FETCHING)$/)).toHaveLength(5);
  screen.getByText(/Unreadable description/);
  screen.getByText(/DeepLinkButton/);
  screen.getByText(/CLICK PRODUCT/);
  screen.getByText(/ https:\/\/content\.api\.quorvanta\.com\S+getViewDescription$/);
  fireEvent.press(screen.getAllByText('payload: {').at(-1) as never);
  screen.getByText('status:');
  screen.getByText('404');
  expect(JSON.stringify(screen.toJSON())).not.toContain('session-19c2');

  await press('clear');
  expect(screen.queryByText(/TRACKING/)).toBeNull();
  unmount();
  expect(socket.close).toHaveBeenCalled();
});
