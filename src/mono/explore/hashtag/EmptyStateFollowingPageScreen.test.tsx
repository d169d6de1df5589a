import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { UserRoot } from '@/user/explore/root/UserRoot';

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];
const backListeners: BackListener[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    backListeners.unshift(listener);
    return { remove: () => backListeners.splice(backListeners.indexOf(listener), 1) };
  });
});
afterEach(() => jest.useRealTimers());

const wait = () => act(() => jest.advanceTimersByTimeAsync(1100));

const pressBack = () => fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[0]);
/** The latest listener is asked first, until one takes the press. */
const pressPhonesBack = () =>
  act(
    () =>
      void backListeners.some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 })),
  );

test.each<[boolean, string, number[], () => void]>([
  [false, 'nobody was pressed', [], pressBack],
  [true, 'one of two is followed still', [0, 1, 0], pressBack],
  [false, 'the only one is followed no more', [0, 0], pressPhonesBack],
])('the host hears once %s that its feed has changed when %s', async (changed, _, people, back) => {
  setPlatform('android');
  answerFromSamples();
  render(<UserRoot rootTag={1} deepLink="quorvanta://explore/following" />);
  // The screen is drawn first, and then its answer.
  await wait();
  await wait();
  for (const person of people) {
    fireEvent.press(screen.getAllByText(/^Follow(ing)?$/)[person]);
    await wait();
  }
  back();
  back();
  await wait();
  expect(callsTo('QVNExploreNotifier', 'notifyFollowingChanged')).toEqual([
    [{ isFollowingChanged: changed }],
  ]);
});
