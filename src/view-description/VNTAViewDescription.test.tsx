import { drawnStyles } from '@host/testing/drawnStyles';
import { callsTo } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { VNTAViewDescription } from './VNTAViewDescription';

jest.useFakeTimers();

async function show(variant: string, ...data: object[]): Promise<void> {
  render(<VNTAViewDescription rootTag={41} variant={variant} data={data as never} />);
  await act(async () => {});
}

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

const title = {
  id: 'title',
  componentName: 'Title',
  text: 'House rules',
  styleSheet: { fontSize: 30, marginTop: 12, letterSpacing: 1 },
  styleSheetGroup: { container: { marginBottom: 20 }, text: { opacity: 0.5 } },
};

test.each([
  ['preview-set', { fontSize: 12, marginTop: 12, marginBottom: 20 }],
  ['detail-tray-set', { fontSize: 15, marginTop: 12, marginBottom: 8 }],
  ['detail-set', { fontSize: 16, marginTop: 0, marginBottom: 4 }],
  ['', { fontSize: 30, marginTop: 12, marginBottom: 20 }],
])('the look "%s" wins over the styles of a node', async (variant, expected) => {
  await show(variant, title);
  expect(styleOf('House rules')).toMatchObject({ ...expected, letterSpacing: 1 });
  expect(styleOf('House rules')).not.toHaveProperty('opacity');
});

test.each([
  ['detail-set', undefined, 3.75],
  ['preview-set', 24, 24],
])('the markers of lists in the look "%s"', async (variant, numberWidth, dotWidth) => {
  const list = { list: ['Quiet after ten'], marginLeft: 30 };
  await show(
    variant,
    { ...list, componentName: 'OrderedList' },
    { ...list, componentName: 'UnorderedList' },
  );
  const columns = drawnStyles().filter(({ justifyContent }) => justifyContent === 'center');
  expect(columns.map(({ width }) => width)).toEqual([numberWidth, dotWidth]);
  screen.getByText('1.');
});

test('the host hears of a picture that it can tell', async () => {
  const picture = {
    componentName: 'Image',
    imageUrl: 'https://cdn.example.com/beach.jpg',
    styleSheet: { width: 100, height: 60 },
  };
  await show('', picture, { ...picture, id: 'front', alt: 'Beach' });
  for (const image of screen.UNSAFE_getAllByType(Image)) fireEvent(image, 'loadEnd');
  fireEvent.press(screen.getByRole('button', { name: 'Beach' }));
  const payload = { imageUrl: picture.imageUrl };
  expect(callsTo('VintrelEventNotifier', 'onNotify').slice(1)).toEqual([
    [41, 'front', 'onImageLoaded', payload],
    [41, 'front', 'onImagePress', payload],
  ]);
});
