import { callsTo, setPlatform } from '@host/testing/host';
import { openRoot } from '@host/testing/openRoot';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KeyboardAvoidingView, Modal, Text } from 'react-native';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { navigationService } from '@/shared/navigation/navigationService';
import { DefaultComponentMap } from '../defaultComponentMap';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const finishMoving = () => act(() => jest.advanceTimersByTime(1000));

const leaveBy = {
  back: () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'),
  backdrop: () => fireEvent.press(screen.getByTestId('modal-backdrop')),
  'close button': () => fireEvent.press(screen.getByLabelText('Close')),
  'primary button': () => fireEvent.press(screen.getByText('Done')),
};

const closed = ['click', 'open', 'click', 'close'];

test.each`
  componentName        | way                 | told
  ${'FullScreenModal'} | ${'back'}           | ${closed}
  ${'FullScreenModal'} | ${'close button'}   | ${closed}
  ${'Popup'}           | ${'back'}           | ${closed}
  ${'Popup'}           | ${'backdrop'}       | ${closed}
  ${'Popup'}           | ${'close button'}   | ${closed}
  ${'Tray'}            | ${'back'}           | ${closed}
  ${'Tray'}            | ${'backdrop'}       | ${closed}
  ${'Tray'}            | ${'primary button'} | ${['click', 'open']}
`(
  '$componentName opens by a press on its trigger and closes by the $way',
  ({ componentName, way, told }) => {
    const onTrack = jest.fn();
    const trigger = [
      { id: 'look', componentName: 'DeepLinkButton', label: 'Terms', deepLink: 'quorvanta://no' },
    ];
    const children = [{ id: 'inside', componentName: 'Title', text: 'Until 31 May' }];
    const node = { id: 'terms', componentName, trigger, children, primaryButtonText: 'Done' };
    setPlatform('android');
    render(
      <ViewDescription componentByName={DefaultComponentMap} data={[node]} onTrack={onTrack} />,
    );
    expect(screen.queryByText('Until 31 May')).toBeNull();

    // A phone may hear a second tap before the window is there.
    for (let tap = 0; tap < 2; tap++) fireEvent.press(screen.getByTestId('tray-opener'));
    finishMoving();
    expect(screen.getByText('Until 31 May')).toBeVisible();
    leaveBy[way as keyof typeof leaveBy]();
    finishMoving();
    expect(screen.queryByText('Until 31 May')).toBeNull();
    expect(onTrack.mock.calls.map(([event]) => event)).toEqual(told);
    expect(callsTo('QVNDeeplink', 'openURL')).toEqual([]);
  },
);

test.each(['FullScreenModal', 'Popup', 'Tray'])(
  'what is typed into a %s of an iPhone stays above its keyboard',
  (componentName) => {
    const trigger = [{ id: 'look', componentName: 'Title', text: 'Terms' }];
    setPlatform('ios');
    render(
      <ViewDescription
        componentByName={DefaultComponentMap}
        data={[{ id: 'terms', componentName, trigger }]}
      />,
    );
    fireEvent.press(screen.getByTestId('tray-opener'));
    finishMoving();
    expect(screen.UNSAFE_getByType(KeyboardAvoidingView).props.enabled).toBe(true);
  },
);

const screens = {
  OFFER: ({ navigation }: NavigationProps) => (
    <ViewDescription componentByName={DefaultComponentMap} data={navigation.getParam('data')} />
  ),
  REFUNDS: () => <Text>Refunds</Text>,
};

test.each(['FullScreenModal', 'Popup', 'Tray'])(
  'a %s makes way for another page that opens from it',
  async (componentName) => {
    const trigger = [{ id: 'look', componentName: 'Title', text: 'Terms' }];
    const children = [{ id: 'inside', componentName: 'Title', text: 'Until 31 May' }];
    const data = [{ id: 'terms', componentName, trigger, children }];
    openRoot({ screens, initialRoute: { routeName: 'OFFER', params: { data } } });
    fireEvent.press(await screen.findByTestId('tray-opener'));
    finishMoving();
    screen.getByText('Until 31 May');
    act(() => navigationService.push({ routeName: 'REFUNDS' }));
    finishMoving();
    screen.getByText('Refunds');
    expect(screen.queryByText('Until 31 May', { includeHiddenElements: true })).toBeNull();
  },
);

test('an accordion reports each press, and marks its title with a badge only', () => {
  const onTrack = jest.fn();
  const section = { componentName: 'Accordion', children: [] };
  const data = [
    { ...section, id: 'bags', title: 'Bags', componentEnd: { value: '7 kg' } },
    { ...section, id: 'seats', title: 'Seats', componentEnd: { type: 'ICON', value: 'seat' } },
  ];
  render(<ViewDescription componentByName={DefaultComponentMap} data={data} onTrack={onTrack} />);
  expect(screen.getByText('7 Kg')).toBeTruthy();
  expect(screen.queryByText('Seat')).toBeNull();
  for (const expanded of [true, false]) {
    fireEvent.press(screen.getByText('Bags'));
    finishMoving();
    expect(screen.getByRole('button', { name: /Bags/, expanded })).toBeTruthy();
  }
  expect(onTrack.mock.calls.map(([event]) => event)).toEqual(closed);
});
