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

test('a press opens all pictures, from the pressed one on, and a press beside them closes them', () => {
  jest.useFakeTimers();
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_, onSuccess) => onSuccess(600, 400)) as typeof Image.getSize);
  render(gallery(6));
  fireEvent.press(screen.getByRole('button', { name: '3 / 6' }));

  const isFrame = ({ type, props }: ReactTestInstance) =>
    typeof type === 'string' && StyleSheet.flatten(props.style)?.overflow === 'hidden';
  for (const page of screen.root.findAll(isFrame)) {
    fireEvent(page, 'layout', { nativeEvent: { layout: { width: 390, height: 0 } } });
  }
  const pictures = screen.getAllByLabelText(/^\d \/ 6$/).filter(({ props }) => props.source);
  expect(pictures.map(({ props }) => props.source.uri)).toEqual(
    [3, 4, 5, 6, 1, 2].map((place) => `${place}.jpg`),
  );

  fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[0]);
  act(() => jest.runAllTimers());
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  jest.useRealTimers();
});

test('whoever turns the phone still sees the same picture', () => {
  jest.useFakeTimers();
  const sent = jest.mocked(ScrollView.prototype.scrollTo);
  const window = Dimensions.get('window');
  render(gallery(6));
  fireEvent.press(screen.getByRole('button', { name: '3 / 6' }));
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {
      contentOffset: { x: 2 * window.width, y: 0 },
      layoutMeasurement: { width: window.width },
    },
  });
  sent.mockClear();
  act(() => Dimensions.set({ window: { ...window, width: 900 } }));
  expect(sent.mock.calls).toEqual([[{ x: 1800, animated: false }]]);
  act(() => Dimensions.set({ window }));
  jest.useRealTimers();
});
