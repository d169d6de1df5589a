import { callsTo, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, View } from 'react-native';
import type { ComponentMap } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { AppComponentMap } from '../appComponentMap';
import { DefaultComponentMap } from '../defaultComponentMap';

const title = (text: string) => ({ id: text, componentName: 'Title', text });
const openedLinks = () => callsTo('QVNDeeplink', 'openURL').map(([link]) => link);

test.each([
  { componentName: 'HorizontalContainer', children: [title('press')], reported: 0 },
  { componentName: 'VerticalContainer', children: [title('press')], action: {}, reported: 0 },
  { componentName: 'DeepLinkButton', label: 'press', reported: 1 },
  { componentName: 'DeepLinkLabel', label: 'press', reported: 1 },
])('$componentName opens its link, or says that it cannot', async ({ reported, ...node }) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no telephone'));
  const onTrack = jest.fn();
  const tap = () =>
    act(async () => {
      fireEvent.press(screen.getByText('press'));
    });
  const press = async (deepLink: string, componentByName: ComponentMap = DefaultComponentMap) => {
    const data = [{ id: 'call', ...node, deepLink }];
    render(<ViewDescription {...{ componentByName, data, onTrack }} />);
    await tap();
  };

  await press('quorvanta://help');
  // The second tap of a double tap opens and reports nothing.
  await tap();
  expect(openedLinks()).toEqual(['quorvanta://help']);
  expect(onTrack.mock.calls).toEqual(
    Array(reported).fill(['click', { deepLink: 'quorvanta://help' }]),
  );

  await press('tel:112', AppComponentMap);
  expect(warn).not.toHaveBeenCalled();
  await press('tel:112');
  const text = `${node.componentName}(call): Cannot open deeplink URL tel:112.`;
  expect(warn.mock.calls).toEqual([[text]]);
  jest.restoreAllMocks();
});

test('a press scrolls to the container that an action names, but for a link', () => {
  const scrollTo = jest.fn();
  const scrollRef = { current: { scrollTo, getInnerViewRef: () => ({}) as View } };
  jest
    .spyOn(View.prototype, 'measureLayout')
    .mockImplementation((_content, onMeasured) => onMeasured(0, 640, 320, 90));
  const click = [{ type: 'share' }, { type: 'scrollTo', payload: { id: 'fares' } }];
  const jump = { componentName: 'VerticalContainer', action: { click } };
  const data = (id: string) => [
    { ...jump, id: 'jump', children: [title('To the fares')] },
    { ...jump, id: 'link', children: [title('Elsewhere')], deepLink: 'quorvanta://flight' },
    { id, componentName: 'ScrollToContainer', children: [title('Fares')] },
  ];
  const page = (id: string) => (
    <ViewDescription
      componentByName={DefaultComponentMap}
      data={data(id)}
      scrollRef={scrollRef}
      offset={-40}
    />
  );
  const { rerender } = render(page('hotels'));
  fireEvent.press(screen.getByText('To the fares'));
  expect(scrollTo).not.toHaveBeenCalled();

  rerender(page('fares'));
  fireEvent.press(screen.getByText('Elsewhere'));
  expect(openedLinks()).toEqual(['quorvanta://flight']);
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('To the fares'));
  expect(scrollTo).toHaveBeenCalledWith({ y: 600, animated: true });
});

test('keys, switches and readers press the link of an Android phone', async () => {
  setPlatform('android');
  const link = { componentName: 'DeepLinkLabel', label: 'More', deepLink: 'quorvanta://help' };
  render(
    <ViewDescription componentByName={DefaultComponentMap} data={[{ id: 'more', ...link }]} />,
  );
  await act(async () => {
    fireEvent(screen.getByRole('link', { name: 'More' }), 'click', {});
  });
  expect(openedLinks()).toEqual(['quorvanta://help']);
});
