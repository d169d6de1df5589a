import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import { MinimizedCallContext, MinimizedCallProvider } from './MinimizedCallContext';
import { type MinimizedCallControls, useMinimizedCall } from './useMinimizedCall';
import { useMinimizedCallUtil } from './useMinimizedCallUtil';

jest.useFakeTimers();

const controls: MinimizedCallControls = {
  isAgentPresent: false,
  isEndButtonDisabled: false,
  statusCall: 'STANDBY',
  isSurveyTrayVisible: false,
  handleStopAudio: jest.fn(),
  handleOpenSurveyTray: jest.fn(),
  trackViewEvent: jest.fn(),
  trackClickEvent: jest.fn(),
};

const openCall = (changes: Partial<MinimizedCallControls> = {}) => {
  const view = renderHook((hooks: MinimizedCallControls) => useMinimizedCall({ hooks }), {
    wrapper: MinimizedCallProvider,
    initialProps: { ...controls, ...changes },
  });
  return {
    call: () => view.result.current,
    change: (next: Partial<MinimizedCallControls>) => view.rerender({ ...controls, ...next }),
  };
};

afterEach(() => jest.clearAllMocks());

test.each`
  statusCall         | isAgentPresent | showCall | enter    | leave    | iconColor
  ${'CONNECTED'}     | ${false}       | ${false} | ${false} | ${false} | ${'KZStyleIconInkPrimaryInvert'}
  ${'CONNECTED'}     | ${true}        | ${false} | ${true}  | ${false} | ${'KZStyleIconInkPrimary'}
  ${'NETWORK_ISSUE'} | ${false}       | ${false} | ${true}  | ${true}  | ${'KZStyleIconInkPrimary'}
  ${'END_CALL'}      | ${true}        | ${true}  | ${false} | ${false} | ${'KZStyleIconInkPrimaryInvert'}
`(
  'the bar flashes: $statusCall, agent $isAgentPresent, covered by the call $showCall',
  ({ statusCall, isAgentPresent, showCall, enter, leave, iconColor }) => {
    const { call } = openCall({ statusCall, isAgentPresent });
    act(() => call().dispatch({ showCall }));
    expect(call()).toMatchObject({
      triggerAgentEnterIndicator: enter,
      triggerAgentLeaveIndicator: leave,
      iconColor,
      state: { isIndicatorTriggered: enter },
    });
  },
);

test('the survey opens once when a call ends, and stays closed when it was closed', () => {
  const { change } = openCall({ statusCall: 'CONNECTED' });
  change({ statusCall: 'END_CALL' });
  change({ statusCall: 'END_CALL', isSurveyTrayVisible: true });
  change({ statusCall: 'NETWORK_ISSUE', isSurveyTrayVisible: true });
  change({ statusCall: 'NETWORK_ISSUE' });
  expect(controls.handleOpenSurveyTray).toHaveBeenCalledTimes(1);
  expect(controls.handleStopAudio).toHaveBeenCalledTimes(1);
});

test('the bar is made anew 750 ms after the last of several changes', () => {
  const { call, change } = openCall();
  for (const isAgentPresent of [true, false, true]) {
    act(() => jest.advanceTimersByTime(300));
    change({ isAgentPresent });
  }
  act(() => jest.advanceTimersByTime(749));
  expect(call().tempKey).toBe(0);
  act(() => jest.advanceTimersByTime(1));
  expect(call().tempKey).toBe(1);
});

test('the call can be hidden and shown again, but not by the second of two quick taps', async () => {
  const { call } = openCall();
  act(() => call().handleMaximized());
  expect(call().state).toMatchObject({ showCall: true, slideDirection: 'DOWN' });
  expect(controls.trackViewEvent).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(400));
  act(() => call().handleMinimized());
  act(() => call().handleMaximized());
  expect(call().state).toMatchObject({ showCall: false, slideDirection: 'UP' });
  expect(jest.mocked(controls.trackClickEvent).mock.calls).toEqual([['maximize'], ['minimize']]);
});

test('what leaves a page waits during a call, and its status bar follows the call', () => {
  const setParams = jest.fn();
  const { result } = renderHook(
    () => ({
      ...useContext(MinimizedCallContext),
      ...useMinimizedCallUtil({ navigation: { setParams } }),
    }),
    { wrapper: MinimizedCallProvider },
  );
  const [first, second] = [jest.fn(), jest.fn()];
  result.current.handlePressMiddleware(first);
  expect(first).toHaveBeenCalledTimes(1);

  act(() => result.current.dispatch({ ongoingCall: true, isIndicatorTriggered: true }));
  act(() => result.current.handlePressMiddleware(first));
  act(() => result.current.handlePressMiddleware(second));
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
  expect(result.current.state).toMatchObject({
    showLeaveConfirmationPage: true,
    leaveConfirmationCallback: second,
  });

  act(() => result.current.dispatch({ ongoingCall: false }));
  act(() => result.current.dispatch({ isVoteSelected: true }));
  expect(setParams.mock.calls).toEqual(
    ['light', 'dark', 'light', 'dark'].map((statusBarStyle) => [{ statusBarStyle }]),
  );
});
