import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { MinimizedCallProvider } from '../MinimizedCallContext';
import { OutboundCallDuration } from './OutboundCallDuration';

const crText = {
  InApp_Call: {
    Header_Message_Below_Ten_Seconds: 'Calling',
    Title_Infobox_Below_One_Minute: 'About a minute',
    Title_Infobox_Over_One_Minute: 'Thank you for waiting',
  },
};

type Changes = Partial<ComponentProps<typeof OutboundCallDuration>>;

function openCall() {
  const draw = (changes?: Changes) => (
    <OutboundCallDuration
      isAgentPresent={false}
      statusCall="CONNECTED"
      crText={crText}
      {...changes}
    />
  );
  const view = render(draw(), { wrapper: MinimizedCallProvider });
  return (changes: Changes) => view.rerender(draw(changes));
}

const closeBox = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the box about the wait comes back once after a minute, and goes with an agent or the call', () => {
  const change = openCall();
  screen.getByText('About a minute');
  closeBox();
  change({ stopwatch: 60 });
  expect(screen.queryByTestId('frame-outbound-call-time-box')).toBeNull();
  change({ stopwatch: 61 });
  screen.getByText('Thank you for waiting');
  closeBox();
  change({ stopwatch: 62 });
  expect(screen.queryByTestId('frame-outbound-call-time-box')).toBeNull();

  screen.unmount();
  const answer = openCall();
  answer({ isAgentPresent: true });
  answer({ isAgentPresent: true, stopwatch: 61 });
  expect(screen.queryByTestId('frame-outbound-call-time-box')).toBeNull();

  screen.unmount();
  const end = openCall();
  end({ statusCall: 'END_CALL' });
  expect(screen.queryByTestId('frame-outbound-call-time-box')).toBeNull();

  screen.unmount();
  const startAfterFailure = openCall();
  startAfterFailure({ isAgentPresent: true, statusCall: 'NETWORK_ISSUE' });
  startAfterFailure({});
  screen.getByText('About a minute');
});

test.each`
  statusCall         | isAgentPresent | line                   | clock
  ${'CONNECTED'}     | ${false}       | ${'Calling...'}        | ${'00:05'}
  ${'CONNECTED'}     | ${true}        | ${null}                | ${'00:05'}
  ${'DISCONNECTED'}  | ${true}        | ${'Reconnecting...'}   | ${null}
  ${'NETWORK_ISSUE'} | ${false}       | ${'Call Disconnected'} | ${null}
  ${'END_CALL'}      | ${true}        | ${'Call ended.'}       | ${'00:05'}
`('$statusCall, agent $isAgentPresent: $line, $clock', ({ line, clock, ...call }) => {
  openCall()({ ...call, stopwatch: 5 });
  act(() => jest.advanceTimersByTime(2000));
  const texts = screen
    .getAllByTestId(/^label-outbound-call-duration/)
    .map(({ props }) => props.children);
  expect([...new Set(texts)].slice(1)).toEqual([line, clock].filter(Boolean));
});
