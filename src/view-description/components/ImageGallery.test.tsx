import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Image, ScrollView, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { AppComponentMap } from '../appComponentMap';

const gallery = (count: number, properties: object = {}) => (
  <ViewDescription
    componentByName={AppComponentMap}
    data={[
      {
        id: 'gallery',
        componentName: 'ImageGallery',
        imageUrls: Array.from({ length: count }, (_, index) => `${index + 1}.jpg`),
        ...properties,
      },
    ]}
  />
);

/** Parts side by side as "a | b", parts one above the other as "a / b", a larger share before its part. */
function arrangement(part: ReactTestInstance | string): string {
  if (typeof part === 'string') return '';
  const { accessibilityLabel, accessibilityRole, style } = part.props;
  if (accessibilityRole === 'button') return accessibilityLabel.replace(/ \/ \d+/, '');
  const { flexDirection, flex = 1 } = StyleSheet.flatten(style) ?? {};
  const parts = part.children.map(arrangement).filter(Boolean);
  const isBox = typeof part.type === 'string' && parts.length > 0;
  const inner = parts.join(flexDirection === 'row' ? ' | ' : ' / ');
  return `${isBox && flex !== 1 ? `${flex} x ` : ''}${parts.length > 1 ? `(${inner})` : inner}`;
}

test.each`
  count | properties                                         | expected
  ${1}  | ${{}}                                              | ${'1'}
  ${2}  | ${{ mainProportion: 2 }}                           | ${'(1 | 2)'}
  ${3}  | ${{}}                                              | ${'(1 | (2 / 3, LIHAT SEMUA))'}
  ${4}  | ${{ mainProportion: 2, seeMoreText: 'All' }}       | ${'(2 x 1 | (2 / 3 / 4, All))'}
  ${5}  | ${{ splitType: 'HORIZONTAL', imageAlts: ['Sea'] }} | ${'((Sea | 2) / (3 | 4 | 5, LIHAT SEMUA))'}
  ${8}  | ${{}}                                              | ${'((1 / 2) | (3 / 4 / 5, +3))'}
  ${5}  | ${{ maxCell: 2 }}                                  | ${'(1 | 2)'}
  ${3}  | ${{ maxCell: 1 }}                                  | ${'1'}
`('$count pictures with $properties lie as $expected', ({ count, properties, expected }) => {
  render(gallery(count, properties));
  expect(arrangement(screen.root)).toBe(expected);
});

/** Gives the open pictures a width, as a phone does, and returns them. */
function layOutPictures(width: number) {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_, onSuccess) => onSuccess(600, 400)) as typeof Image.getSize);
  const isFrame = ({ type, props }: ReactTestInstance) =>
    typeof type === 'string' && StyleSheet.flatten(props.style)?.overflow === 'hidden';
  for (const frame of screen.root.findAll(isFrame)) {
    fireEvent(frame, 'layout', { nativeEvent: { layout: { width, height: 0 } } });
  }
  return screen.getAllByLabelText(/^\d \/ 6$/).filter(({ props }) => props.source);
}

test('a press opens all pictures, from the pressed one on, and a press beside them closes them', () => {
  jest.useFakeTimers();
  render(gallery(6));
  fireEvent.press(screen.getByRole('button', { name: '3 / 6' }));

  const pictures = layOutPictures(390);
  expect(pictures.map(({ props }) => props.source.uri)).toEqual(
    [3, 4, 5, 6, 1, 2].map((place) => `${place}.jpg`),
  );

  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0]);
  act(() => jest.runAllTimers());
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  jest.useRealTimers();
});

// Magnified twice, the sixth picture begins ten widths from the left and is two of them wide.
test.each`
  zoomScale | widths | place
  ${1}      | ${2}   | ${2}
  ${2}      | ${10}  | ${5}
  ${2}      | ${11}  | ${5}
`(
  'magnified $zoomScale times, a picture stays $widths widths from the left, and fits once the phone is folded',
  ({ zoomScale, widths, place }) => {
    jest.useFakeTimers();
    const sent = jest.mocked(ScrollView.prototype.scrollTo);
    const window = Dimensions.get('window');
    render(gallery(6));
    fireEvent.press(screen.getByRole('button', { name: '1 / 6' }));
    layOutPictures(window.width);
    sent.mockClear();
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: {
        contentOffset: { x: widths * window.width, y: 0 },
        layoutMeasurement: { width: window.width },
        zoomScale,
      },
    });
    expect(sent).not.toHaveBeenCalled();

    act(() => Dimensions.set({ window: { ...window, width: 300 } }));
    expect(sent.mock.calls).toEqual([[{ x: place * 300, animated: false }]]);
    const pictures = layOutPictures(300);
    expect(pictures.map(({ props }) => StyleSheet.flatten(props.style).width)).toEqual(
      Array(6).fill(300),
    );
    act(() => Dimensions.set({ window }));
    jest.useRealTimers();
  },
);
