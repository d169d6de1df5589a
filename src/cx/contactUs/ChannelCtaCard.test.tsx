import { act, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { MinimizedCallContext, MinimizedCallProvider } from '@/cx/call/MinimizedCallContext';
import { ChannelCtaCard } from './ChannelCtaCard';

let startCall: () => void;

function Phone() {
  const { dispatch } = useContext(MinimizedCallContext);
  startCall = () => dispatch({ ongoingCall: true });
  return null;
}

test.each`
  state                             | enabled
  ${{}}                             | ${['button-chat-now', 'button-show-all-phone']}
  ${{ isTopButtonDisabled: true }}  | ${['button-show-all-phone']}
  ${{ isBottomButtonShown: false }} | ${['button-chat-now']}
`('with $state a customer can press $enabled until a call begins', ({ state, enabled }) => {
  render(
    <MinimizedCallProvider>
      <Phone />
      <ChannelCtaCard
        title="Need help?"
        subtitle="Ask us"
        width={300}
        imageSvg={null}
        onPressTopButton={() => {}}
        onPressBottomButton={() => {}}
        {...state}
      />
    </MinimizedCallProvider>,
  );
  const getEnabled = () =>
    screen.queryAllByRole('button', { disabled: false }).map(({ props }) => props.testID);
  expect(getEnabled()).toEqual(enabled);
  act(startCall);
  expect(getEnabled()).toEqual([]);
});
