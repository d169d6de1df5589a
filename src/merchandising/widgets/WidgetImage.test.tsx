/*
 * Checks which address WidgetImage asks for and at what size it draws, with the screen density
 * held at 2. The natural size and the layout are supplied by hand, since no real picture or screen
 * exists here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, PixelRatio, StyleSheet } from 'react-native';
import { WidgetImage } from './WidgetImage';

const src = 'https://q.imgix.net/a.jpg';

const picture = () => screen.getByTestId('picture');
const drawn = () => {
  const { source, style } = picture().props;
  const { width, height } = StyleSheet.flatten(style);
  return { address: source.uri, width, height };
};
const layOut = (width: number, height: number) =>
  fireEvent(picture(), 'layout', { nativeEvent: { layout: { width, height } } });

beforeEach(() => jest.spyOn(PixelRatio, 'get').mockReturnValue(2));
afterEach(() => jest.restoreAllMocks());

test('the other side follows by the ratio of the picture itself', () => {
  // Replaced by the component's own callback, so the test decides when the size arrives.
  let answer = (_width: number, _height: number) => {};
  jest.spyOn(Image, 'getSize').mockImplementation(((_address: string, tell: typeof answer) => {
    answer = tell;
  }) as never);
  render(<WidgetImage testID="picture" src={src} width={100} />);
  expect(jest.mocked(Image.getSize).mock.calls[0][0]).toBe(`${src}?w=200`);
  act(() => answer(400, 200));
  // 400 by 200 is a ratio of 2, so 100 points of width give 50 of height, or 200 by 100 pixels.
  expect(drawn()).toEqual({ address: `${src}?h=100&w=200`, width: 100, height: 50 });
});

test('a picture that fills its place is asked for in the size of that, also when it changes', () => {
  render(<WidgetImage testID="picture" src={src} width="100%" height="100%" />);
  // Percentages say nothing about points, so there is no address before the first layout.
  expect(drawn().address).toBeUndefined();
  layOut(150, 75);
  expect(drawn().address).toBe(`${src}?h=150&w=300`);
  layOut(300, 75);
  expect(drawn().address).toBe(`${src}?h=150&w=600`);
});
