/*
 * Follows one tooltip through its life against a real store: it times out unseen, is shown by
 * hand, is dismissed, and is then mounted again. The same store serves both mounts, because it
 * carries the memory of the dismissal.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { coachmarkReducer } from '@/shared/store/coachmarkReducer';
import type { CoachmarkTooltipHandle } from './CoachmarkTooltip';
import { ConnectedCoachmarkTooltip } from './ConnectedCoachmarkTooltip';

const Tooltip = ({ visible, dismiss }: { visible: boolean; dismiss: () => void }) =>
  visible ? <Text onPress={dismiss}>Save it for later</Text> : null;

afterEach(() => jest.useRealTimers());

test('a tooltip announces itself until it has been dismissed once', () => {
  jest.useFakeTimers();
  const store = createStore(combineReducers({ coachmark: coachmarkReducer }));
  const onTimeout = jest.fn();
  const tooltip = createRef<CoachmarkTooltipHandle>();
  const place = () => {
    render(
      <Provider store={store}>
        <ConnectedCoachmarkTooltip
          tooltipKey="bookmark"
          autoshow={false}
          timeout={4000}
          onTimeout={onTimeout}
          component={Tooltip}
          forwardedRef={tooltip}
        />
      </Provider>,
    );
    // Five times the timeout, so a repeated call would show up in the count.
    act(() => jest.advanceTimersByTime(20_000));
  };

  place();
  expect(onTimeout).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Save it for later')).toBeNull();
  const { showTooltip } = tooltip.current as CoachmarkTooltipHandle;
  // With autoshow off, the tooltip appears only when asked through its handle.
  act(showTooltip);
  fireEvent.press(screen.getByText('Save it for later'));
  expect(screen.queryByText('Save it for later')).toBeNull();
  expect(store.getState().coachmark.hasAppeared).toEqual({ bookmark: true });

  screen.unmount();
  place();
  // Still the one call from the first mount: a dismissed tooltip no longer reports a timeout.
  expect(onTimeout).toHaveBeenCalledTimes(1);
});
