import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { DefaultComponentMap } from '../defaultComponentMap';

const cells = (...labels: string[]) =>
  labels.map((label) => ({ id: label, componentName: 'DeepLinkButton', label }));

const three = { header: cells('x', 'y', 'z'), body: [] };

test.each`
  columns                                                  | minimum   | cell   | table
  ${three}                                                 | ${null}   | ${150} | ${450}
  ${{ header: cells('x', 'y'), body: [] }}                 | ${null}   | ${180} | ${360}
  ${three}                                                 | ${'100'}  | ${120} | ${360}
  ${three}                                                 | ${'50%'}  | ${180} | ${540}
  ${three}                                                 | ${'%'}    | ${150} | ${450}
  ${three}                                                 | ${'wide'} | ${120} | ${360}
  ${{ header: null, body: [cells('x'), cells('a', 'b')] }} | ${200}    | ${200} | ${400}
`('columns of at least $minimum are $cell wide', ({ columns, minimum, cell, table }) => {
  const onTrack = jest.fn();
  const styleSheetGroup = { column: { width: minimum } };
  const data = { id: 'fares', componentName: 'Table', styleSheetGroup, ...columns };
  render(<ViewDescription componentByName={DefaultComponentMap} data={data} onTrack={onTrack} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 360 } } });

  const widthsOf = (roles: string[]) =>
    screen.root
      .findAll(({ type, props }) => typeof type === 'string' && roles.includes(props.role))
      .map(({ props }) => StyleSheet.flatten(props.style))
      .map((style) => Math.min(style.width, style.maxWidth ?? style.width));
  expect(widthsOf(['table'])).toEqual([table]);
  expect(new Set(widthsOf(['cell', 'columnheader']))).toEqual(new Set([cell]));
  fireEvent.press(screen.getByText('x'));
  expect(onTrack).not.toHaveBeenCalled();
});
