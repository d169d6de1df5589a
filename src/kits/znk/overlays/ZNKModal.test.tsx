import { drawnStyles } from '@host/testing/drawnStyles';
import { fingerEvent } from '@host/testing/fingerEvent';
import { setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import {
  AccessibilityInfo,
  BackHandler,
  Keyboard,
  KeyboardAvoidingView,
  Modal,
  Text,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OpenRoot } from '@/platform/OpenRoot';
import { ZNKModal, type ZNKModalProps } from './ZNKModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const finishMoving = () => act(() => jest.advanceTimersByTime(1000));

const modal = (props: ZNKModalProps) => (
  <ZNKModal testID="box" {...props}>
    <Text>Terms</Text>
  </ZNKModal>
);

test('the content lives from the entrance to the end of the exit, each time anew', () => {
  const onModalHide = jest.fn();
  const { rerender, unmount } = render(modal({ isVisible: false, onModalHide }));
  finishMoving();
  expect(screen.queryByText('Terms')).toBeNull();
  expect(onModalHide).not.toHaveBeenCalled();

  for (const times of [1, 2]) {
    rerender(modal({ isVisible: true, onModalHide }));
    finishMoving();
    rerender(modal({ isVisible: false, onModalHide }));
    expect(screen.getByText('Terms', { includeHiddenElements: true })).toBeTruthy();
    expect(onModalHide).toHaveBeenCalledTimes(times - 1);
    finishMoving();
    expect(screen.queryByText('Terms')).toBeNull();
    expect(onModalHide).toHaveBeenCalledTimes(times);
  }

  rerender(modal({ isVisible: true, onModalHide }));
  unmount();
  finishMoving();
  expect(onModalHide).toHaveBeenCalledTimes(2);
});

test('an owner that changes its mind during the exit keeps the modal', () => {
  const onModalHide = jest.fn();
  const { rerender } = render(modal({ isVisible: true, onModalHide }));
  finishMoving();
  rerender(modal({ isVisible: false, onModalHide }));
  rerender(modal({ isVisible: true, onModalHide }));
  finishMoving();
  expect(screen.getByText('Terms')).toBeTruthy();
  expect(onModalHide).not.toHaveBeenCalled();
});

test('every attempt to leave is reported to the owner, who decides', () => {
  setPlatform('android');
  const leave = {
    onBackButtonPress: jest.fn(),
    onRequestClose: jest.fn(),
    onBackdropPress: jest.fn(),
  };
  const { rerender } = render(modal({ isVisible: true, ...leave }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(Object.values(leave).map((report) => report.mock.calls.length)).toEqual([1, 1, 1]);

  rerender(modal({ isVisible: true }));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(screen.getByText('Terms')).toBeTruthy();
});

test('asked in the platform’s way, it leaves the window see-through', () => {
  const onRequestClose = jest.fn();
  const { rerender } = render(modal({ visible: true, animationType: 'fade', onRequestClose }));
  expect(screen.getByText('Terms')).toBeTruthy();
  expect(screen.queryByTestId('modal-backdrop')).toBeNull();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  rerender(modal({ visible: false, animationType: 'fade' }));
  finishMoving();
  expect(screen.queryByText('Terms')).toBeNull();
});

test('drawn inside the screen, it takes the back button and hides what lies behind', () => {
  setPlatform('android');
  const onBackButtonPress = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  render(
    <View>
      <Text>Behind</Text>
      {modal({ isVisible: true, coverScreen: false, onBackButtonPress })}
    </View>,
  );
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  const press = listen.mock.lastCall?.[1] as () => boolean;
  expect(press()).toBe(true);
  expect(onBackButtonPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Behind', { includeHiddenElements: false })).toBeNull();
});

test('drawn inside the screen, it leads an iPhone’s screen reader inside once it has come', () => {
  setPlatform('ios');
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const { rerender } = render(modal({ isVisible: true, coverScreen: false }));
  rerender(modal({ isVisible: false, coverScreen: false }));
  finishMoving();
  expect(send).not.toHaveBeenCalled();

  rerender(modal({ isVisible: true, coverScreen: false }));
  act(() => jest.advanceTimersByTime(100));
  expect(send).not.toHaveBeenCalled();
  finishMoving();
  expect(send.mock.calls).toEqual([[expect.anything(), 'focus']]);
});

test('drawn inside the screen, it closes the keyboard of the page below, but none of its own or above it', () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  const page = (props: ZNKModalProps) => (
    <OpenRoot rootTag={1}>{modal({ coverScreen: false, ...props })}</OpenRoot>
  );
  const { rerender } = render(page({ isVisible: true }));
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  rerender(page({ isVisible: true, accessibilityLabel: 'Typed meanwhile' }));
  expect(closeKeyboard).toHaveBeenCalledTimes(1);

  rerender(page({ isVisible: false }));
  render(<OpenRoot rootTag={2} />);
  rerender(page({ isVisible: true }));
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
});

test.each`
  os           | coverScreen | makesRoom
  ${'android'} | ${true}     | ${true}
  ${'android'} | ${false}    | ${false}
  ${'ios'}     | ${true}     | ${false}
`(
  'on $os, covering the screen: $coverScreen, the content makes room for bars and keyboard: $makesRoom',
  ({ os, coverScreen, makesRoom }) => {
    setPlatform(os, { apiLevel: '35' });
    render(modal({ isVisible: true, coverScreen, trayColor: 'white' }));
    const [room] = screen.UNSAFE_queryAllByType(SafeAreaView);
    expect(Boolean(room && within(room).queryByText('Terms'))).toBe(makesRoom);
    expect(room && within(room).queryByTestId('modal-backdrop')).toBeFalsy();
    const keyboardRoom = screen.UNSAFE_getByType(KeyboardAvoidingView);
    expect(keyboardRoom.props.enabled).toBe(makesRoom);
    // Any view between them would hide from it how far below the status bar it begins.
    if (room) expect(room.props.children.type).toBe(keyboardRoom.type);
    const goesOnBelow = drawnStyles().some(({ top }) => top === '100%');
    expect(goesOnBelow).toBe(makesRoom);
  },
);

/** Moves a finger down over the content and says whether it was taken before the content, after it or not. */
function swipeDown(distance: number, target?: object) {
  const { props } = screen.getByTestId('box');
  props.onStartShouldSetResponderCapture(fingerEvent(1, 0));
  const move = { ...fingerEvent(1000, 30), target };
  const isFirst = props.onMoveShouldSetResponderCapture(move);
  if (!isFirst && !props.onMoveShouldSetResponder(move)) return 'not taken';
  act(() => {
    props.onResponderGrant(fingerEvent(1000, 0));
    props.onResponderMove(fingerEvent(3000, distance));
    props.onResponderRelease(fingerEvent(3000, distance));
  });
  return isFirst ? 'taken before the content' : 'left to the content first';
}

test.each`
  props                                               | distance | taken                          | swipes
  ${{}}                                               | ${300}   | ${'not taken'}                 | ${0}
  ${{ swipeDirection: 'down' }}                       | ${300}   | ${'taken before the content'}  | ${1}
  ${{ swipeDirection: 'down' }}                       | ${60}    | ${'taken before the content'}  | ${0}
  ${{ swipeDirection: 'down', propagateSwipe: true }} | ${300}   | ${'left to the content first'} | ${1}
`('a swipe of $distance with $props is $taken', ({ props, distance, taken, swipes }) => {
  const onSwipe = jest.fn();
  render(modal({ isVisible: true, onSwipe, ...props }));
  expect(swipeDown(distance)).toBe(taken);
  expect(onSwipe).toHaveBeenCalledTimes(swipes);
  expect(screen.getByText('Terms')).toBeTruthy();
});

test.each`
  inside | around | taken
  ${900} | ${300} | ${'not taken'}
  ${300} | ${900} | ${'left to the content first'}
`(
  'with $inside points in a list of 300, and $around in one around the modal, a quick swipe is $taken',
  ({ inside, around, taken }) => {
    render(modal({ isVisible: true, swipeDirection: 'down', propagateSwipe: true }));
    const measured = (height: number) => ({ getBoundingClientRect: () => ({ height }) });
    const list = (contentHeight: number, parentElement?: object) => ({
      ...measured(300),
      getInnerViewRef: () => measured(contentHeight),
      parentElement,
    });
    const box = screen.getByTestId('box').parent?.instance;
    box.parentElement = list(around);
    expect(swipeDown(300, list(inside, box))).toBe(taken);
  },
);
