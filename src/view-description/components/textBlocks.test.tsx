import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { R } from '@/kits/znk';
import AppViewDescription from '../AppViewDescription';
import { parseStyle } from './parseStyle';

async function draw(componentName: string, fields: object): Promise<void> {
  render(<AppViewDescription data={[{ id: 'node', componentName, ...fields }]} />);
  await act(async () => {});
}
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test('a paragraph opens and closes', async () => {
  await draw('Paragraph', { htmlText: 'Long <b>text</b>', numberOfLines: 3 });
  const shownLines = () =>
    Math.max(...screen.UNSAFE_getAllByType(Text).map(({ props }) => props.numberOfLines ?? 0));
  expect(shownLines()).toBe(3);
  fireEvent.press(screen.getByText('Read More'));
  expect(shownLines()).toBe(0);
  fireEvent.press(screen.getByText('See Less'));
  expect(shownLines()).toBe(3);
});

const red = { color: 'red' };

test.each<[text: string, componentName: string, fields: object, style: object]>([
  [
    'Text',
    'Paragraph',
    { htmlText: 'Text', color: 'blue', styleSheetGroup: { text: red } },
    { color: 'blue' },
  ],
  ['Text', 'Paragraph', { htmlText: 'Text', legacyStyle: 'BODY_2' }, R.typography.uiTiny],
  ['Text', 'Title', { text: 'Text' }, { color: 'black' }],
  [
    'Text',
    'Title',
    { text: 'Text', legacyStyle: 'TITLE_4', color: 'blue', styleSheet: red },
    { ...R.typography.uiTiny, ...red },
  ],
  ['2.', 'OrderedList', { list: ['a', 'b'], legacyStyle: 'title1' }, R.typography.title1],
  [
    'b',
    'UnorderedList',
    { list: ['a', 'b'], styleSheetGroup: { text: red } },
    { ...R.typography.uiBaseline, ...red },
  ],
  ['- ', 'QuotedText', { content: 'a' }, { ...R.typography.uiSmall, fontStyle: 'italic' }],
])('"%s" of a %s with %j', async (text, componentName, fields, style) => {
  await draw(componentName, fields);
  expect(styleOf(text)).toMatchObject(style);
});

test('a preset is looked up in the kit first, and may be unknown', () => {
  const extra = { title1: red, BODY: red };
  expect([parseStyle(), parseStyle('BODY'), parseStyle('toString', extra)]).toEqual([{}, {}, {}]);
  expect(parseStyle('title1', extra)).toEqual(R.typography.title1);
  expect(parseStyle('BODY', extra)).toBe(red);
});
