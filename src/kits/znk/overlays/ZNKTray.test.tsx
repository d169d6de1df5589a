import { setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { ZNKTray, type ZNKTrayProps } from './ZNKTray';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const finishMoving = () => act(() => jest.advanceTimersByTime(1000));

const options = [
  { value: 'a', label: 'Ascending' },
  { value: 'd', label: 'Descending' },
];

const LeftIcon = () => <Text>left</Text>;

const OwnContent = ({ hint, onChange }: { hint: string; onChange: (value: number) => void }) => (
  <Text onPress={() => onChange(7)}>{hint}</Text>
);

const tray = (props?: ZNKTrayProps) => (
  <ZNKTray title="Sort by" options={options} {...props}>
    <Text>Sort</Text>
  </ZNKTray>
);

const press = (text: string) => fireEvent.press(screen.getByText(text));
const leaveBy = {
  back: () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'),
  backdrop: () => fireEvent.press(screen.getByTestId('modal-backdrop')),
  'close button': () => fireEvent.press(screen.getByTestId('close_button_wrapper')),
  'primary button': () => press('done'),
  'secondary button': () => press('reset'),
};

test.each`
  way                   | told
  ${'back'}             | ${['onTrayOpen', 'onDismiss', 'onTrayClose']}
  ${'backdrop'}         | ${['onTrayOpen', 'onDismiss', 'onTrayClose']}
  ${'close button'}     | ${['onTrayOpen', 'onDismiss', 'onTrayClose']}
  ${'primary button'}   | ${['onTrayOpen', 'onPrimaryButtonPress', 'onTrayClose']}
  ${'secondary button'} | ${['onTrayOpen', 'onSecondaryButtonPress', 'onTrayClose']}
`('opened by its trigger and left by the $way, it tells $told', ({ way, told }) => {
  const calls: string[] = [];
  const callbacks = Object.fromEntries(
    [
      'onTrayOpen',
      'onDismiss',
      'onPrimaryButtonPress',
      'onSecondaryButtonPress',
      'onTrayClose',
    ].map((name) => [name, () => calls.push(name)]),
  );
  const props = { withCloseButton: true, primaryButtonText: 'done', secondaryButtonText: 'reset' };
  render(tray({ ...props, ...callbacks }));
  expect(screen.queryByText('Ascending')).toBeNull();
  press('Sort');
  finishMoving();
  expect(screen.getByText('Ascending')).toBeVisible();
  leaveBy[way as keyof typeof leaveBy]();
  expect(calls).toEqual(told.slice(0, 2));
  finishMoving();
  expect(calls).toEqual(told);
  expect(screen.queryByText('Ascending')).toBeNull();
});

test.each(['ios', 'android'] as const)('on %s its owner may decide', (os) => {
  setPlatform(os);
  const onTrayOpen = jest.fn();
  const onDismiss = jest.fn();
  const { rerender } = render(tray({ isVisible: false, onTrayOpen }));
  fireEvent.press(screen.getByTestId('tray-opener'));
  finishMoving();
  expect(onTrayOpen).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Ascending')).toBeNull();

  rerender(tray({ isVisible: true, onDismiss }));
  leaveBy.backdrop();
  finishMoving();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Ascending')).toBeVisible();

  rerender(tray({ isVisible: true, disabled: true }));
  expect(screen.toJSON()).toMatchObject({ children: ['Sort'] });
});

test('the header needs a text, the footer too, and then it has its primary button', () => {
  const corner = { withCloseButton: true, IconLeft: LeftIcon };
  const { rerender } = render(tray({ isVisible: true, title: '', ...corner }));
  expect(screen.queryByTestId('close_button_wrapper')).toBeNull();
  expect(screen.queryByText('left')).toBeNull();
  expect(screen.queryAllByRole('button')).toHaveLength(0);

  rerender(
    tray({
      isVisible: true,
      title: '',
      subtitle: 'Prices',
      secondaryButtonText: 'reset',
      ...corner,
    }),
  );
  expect(screen.getByTestId('close_button_wrapper')).toBeVisible();
  expect(screen.getByText('left')).toBeVisible();
  expect(screen.getAllByRole('button')).toHaveLength(3);
});

test('a change of the content goes to onChange, or with a warning to its former name', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const onChange = jest.fn();
  const onContentChange = jest.fn();
  const { rerender } = render(tray({ isVisible: true, onChange }));
  press('Descending');
  expect(onChange).toHaveBeenLastCalledWith('d');
  expect(warn).not.toHaveBeenCalled();

  rerender(tray({ isVisible: true, component: OwnContent, hint: 'Own content', onContentChange }));
  press('Own content');
  expect(onContentChange).toHaveBeenCalledWith(7);
  expect(warn).toHaveBeenCalledWith('onContentChange is DEPRECATED. Change to onChange!');
});
