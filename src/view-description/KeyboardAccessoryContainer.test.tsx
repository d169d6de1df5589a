import { setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { DeviceEventEmitter, LayoutAnimation, StyleSheet, Text } from 'react-native';
import { KeyboardAccessoryContainer } from './KeyboardAccessoryContainer';

type Props = ComponentProps<typeof KeyboardAccessoryContainer>;

const events = {
  ios: ['keyboardWillShow', 'keyboardWillHide'],
  android: ['keyboardDidShow', 'keyboardDidHide'],
} as const;
const move = { duration: 250, easing: 'keyboard', endCoordinates: { height: 300 } };
const emit = (event: string) => act(() => DeviceEventEmitter.emit(event, move));

function draw(props: Props) {
  const { root, unmount } = render(
    <KeyboardAccessoryContainer {...props}>
      <Text>Suggestions</Text>
    </KeyboardAccessoryContainer>,
  );
  const content = screen.getByText('Suggestions', { includeHiddenElements: true }).parent;
  fireEvent(content as never, 'layout', { nativeEvent: { layout: { height: 200 } } });
  const measure = () => {
    const box = StyleSheet.flatten(root.props.style);
    const panel = StyleSheet.flatten((root.children[0] as typeof root).props.style);
    return { room: box.height, bottom: panel.bottom, height: panel.height, opacity: panel.opacity };
  };
  return { measure, unmount };
}

const hidden = { room: 0, height: 0, opacity: 0 };
const shown = { room: 200, height: 215, opacity: 1 };

test.each<[os: keyof typeof events, props: Props, bottom: number, animation: unknown]>([
  ['ios', {}, 285, { duration: 250, update: { type: 'keyboard' } }],
  ['ios', { isInModal: true }, 285, { duration: 250, create: { property: 'opacity' } }],
  ['android', {}, 285, undefined],
  ['android', { isInModal: true }, -15, undefined],
  ['android', { animateOn: 'all' }, 285, { duration: 200, update: { type: 'linear' } }],
  ['ios', { animationConfig: (duration) => ({ duration: duration * 2 }) }, 285, { duration: 500 }],
])('on %s with %j it stands above the keyboard', (os, props, bottom, animation) => {
  setPlatform(os);
  const configureNext = jest.spyOn(LayoutAnimation, 'configureNext').mockImplementation(() => {});
  const [show, hide] = events[os];
  const listeners = DeviceEventEmitter.listenerCount(show);
  const { measure, unmount } = draw(props);
  expect(measure()).toEqual({ ...hidden, bottom: -15 });
  emit(show);
  expect(measure()).toEqual({ ...shown, bottom });
  emit(hide);
  expect(measure()).toEqual({ ...hidden, bottom: -15 });
  expect(configureNext).toHaveBeenCalledTimes(animation ? 2 : 0);
  if (animation) expect(configureNext.mock.calls[0][0]).toMatchObject(animation);
  unmount();
  expect(DeviceEventEmitter.listenerCount(show)).toBe(listeners);
});

test('it can stay without a keyboard', () => {
  const { measure } = draw({ alwaysVisible: true, bumperHeight: 0, visibleOpacity: 0.9 });
  expect(measure()).toEqual({ room: 200, bottom: 0, height: 200, opacity: 0.9 });
});
