import { fingerEvent } from '@host/testing/fingerEvent';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet, Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { KZTray, type KZTrayProps } from './KZTray';

beforeEach(() => {
  jest.useFakeTimers();
  Dimensions.set({ window: { ...Dimensions.get('window'), height: 800 } });
});
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

const onTrayClose = jest.fn();
const tray = (props?: KZTrayProps) => (
  <KZTray isVisible testID="tray" onTrayClose={onTrayClose} {...props}>
    <Text>Baggage</Text>
  </KZTray>
);

/** The closest view around another that measures itself. */
function measure(inside: ReactTestInstance, height: number) {
  fireEvent(inside, 'layout', { nativeEvent: { layout: { height } } });
}

function open(props?: KZTrayProps, { content = 300, footer = 80 } = {}) {
  const view = render(tray(props));
  measure(screen.getByText('Baggage'), content);
  if (props?.footerComponent) measure(screen.getByText('Pay'), footer);
  wait(500);
  return view;
}

const handle = () => screen.getByTestId('tray-handle');

/** The first value of a style on the way from the handle to the window. */
function styleAround(name: 'height' | 'opacity') {
  for (let view = handle().parent; view; view = view.parent) {
    const value = StyleSheet.flatten(view.props.style)?.[name];
    if (typeof value === 'number') return Math.round(value * 100) / 100;
  }
  return undefined;
}

const Footer = () => <Text>Pay</Text>;

test.each`
  props                          | height
  ${{}}                          | ${280}
  ${{ footerComponent: Footer }} | ${200}
  ${{ initialHeight: 400 }}      | ${400}
  ${{ initialHeight: 100 }}      | ${280}
  ${{ initialHeight: 1000 }}     | ${680}
  ${{ fitContent: true }}        | ${360}
`('in a window of 800 with $props it rests at $height', ({ props, height }) => {
  open(props);
  expect(styleAround('height')).toBe(height);
  expect(styleAround('opacity')).toBe(1);
});

/** Takes the handle and moves it to one distance after the other, down or up. */
function drag(...distances: number[]) {
  const { props } = handle();
  let y = 0;
  act(() => {
    props.onStartShouldSetResponder(fingerEvent(1, 0));
    props.onResponderGrant(fingerEvent(1, 0));
    // The first move only tells where the finger is.
    [0, ...distances].forEach((distance, index) => {
      props.onResponderMove(fingerEvent(index + 2, distance, y));
      y = distance;
    });
  });
  return {
    letGo() {
      act(() => props.onResponderRelease(fingerEvent(99, y, y)));
      wait(300);
    },
  };
}

test('it follows the finger and fades on its way down, where letting go closes it', () => {
  open();
  const finger = drag(140);
  expect([styleAround('height'), styleAround('opacity')]).toEqual([140, 0.5]);
  finger.letGo();
  expect(screen.queryByText('Baggage')).toBeNull();
  expect(onTrayClose).toHaveBeenCalledTimes(1);
});

test('let go above its rest it has two heights, and is never faint', () => {
  open();
  const heights = [[-10], [30], [], [140, 0], [-1000], []].map((moves) => {
    drag(...moves).letGo();
    expect(styleAround('opacity')).toBe(1);
    return styleAround('height');
  });
  expect(heights).toEqual([680, 280, 280, 280, 680, 280]);
  expect(onTrayClose).not.toHaveBeenCalled();
});

test('a tray that fits its content has nothing to pull', () => {
  open({ fitContent: true });
  expect(handle().props.onStartShouldSetResponder).toBeUndefined();
});

test('its owner closes it, may change its mind, and finds it measured the next time', () => {
  const { rerender } = open();
  rerender(tray({ isVisible: false }));
  wait(100);
  rerender(tray());
  wait(1000);
  expect([styleAround('height'), styleAround('opacity')]).toEqual([280, 1]);
  expect(onTrayClose).not.toHaveBeenCalled();

  rerender(tray({ isVisible: false }));
  wait(300);
  expect(onTrayClose).toHaveBeenCalledTimes(1);
  wait(100);
  rerender(tray());
  wait(500);
  expect(styleAround('height')).toBe(280);
});
