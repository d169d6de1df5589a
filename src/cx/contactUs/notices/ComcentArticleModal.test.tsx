import { callsTo } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { MinimizedCallContext, type MinimizedCallState } from '@/cx/call/MinimizedCallContext';
import { ComcentArticleModal } from './ComcentArticleModal';

const article = {
  articleId: '2031',
  articleTitle: 'Volcanic ash over Bali',
  articleDescription: 'Some flights are cancelled.',
  bannerTitle: 'Volcanic ash',
  lastUpdateAt: '14 Feb, 08:30',
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Notice() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <ComcentArticleModal
      isVisible={isOpen}
      articleData={article}
      navigation={{ getParam: jest.fn() }}
      handleToggleTray={setIsOpen}
    />
  );
}

test.each([false, true])('more about a notice, with an ongoing call: %s', (ongoingCall) => {
  const dispatch = jest.fn<void, [Partial<MinimizedCallState>]>();
  render(
    <MinimizedCallContext value={{ state: { ongoingCall } as MinimizedCallState, dispatch }}>
      <Notice />
    </MinimizedCallContext>,
  );
  screen.getByText('14 Feb, 08:30');
  fireEvent.press(screen.getByText('Find out more'));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Some flights are cancelled.')).toBeNull();

  const links = () => callsTo('QVNDeeplink', 'openURL').map(([link]) => link);
  if (ongoingCall) {
    expect(links()).toEqual([]);
    act(() => dispatch.mock.calls[0][0].leaveConfirmationCallback?.());
    act(() => jest.advanceTimersByTime(100));
  }
  expect(links()).toEqual(['quorvanta://flight/force_majeure/2031']);
});
