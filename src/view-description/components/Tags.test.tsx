import { callsTo } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { DefaultComponentMap } from '../defaultComponentMap';

test('tags and products open their links in the app, where they have one', () => {
  const list = [
    { label: 'Temples', deeplink: 'quorvanta://tag/temples' },
    { label: 'Food', deepLink: 'quorvanta://tag/food' },
    { label: 'Beaches' },
  ];
  const product = { componentName: 'ProductWidget', rating: '9.1' };
  const data = [
    { id: 'tags', componentName: 'Tags', list },
    { ...product, id: 'villa', title: 'Villa', deepLink: 'quorvanta://hotel/1' },
    { ...product, id: 'hut', title: 'Hut' },
  ];
  render(<ViewDescription componentByName={DefaultComponentMap} data={data} />);
  expect(screen.getByText('Tags:')).toBeTruthy();
  for (const text of ['Temples', 'Food', 'Beaches', 'Villa', 'Hut']) {
    fireEvent.press(screen.getByText(text));
  }
  expect(callsTo('QVNDeeplink', 'openURL').map(([link]) => link)).toEqual([
    'quorvanta://tag/temples',
    'quorvanta://hotel/1',
  ]);
});
