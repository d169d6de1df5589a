import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ZNKCollapsible, type ZNKCollapsibleProps } from './ZNKCollapsible';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const section = (props?: ZNKCollapsibleProps) => (
  <ZNKCollapsible headerText="Terms" {...props}>
    <Text>Body</Text>
  </ZNKCollapsible>
);

const header = () => screen.getByRole('button', { name: 'Terms' });
const isBodyShown = () => screen.queryByText('Body', { includeHiddenElements: false }) !== null;
const finishMoving = () => act(() => jest.advanceTimersByTime(300));

/** The angle of the picture in the header. */
const iconAngle = () => {
  const [icon] = header().findAll(
    ({ type, props }) => String(type) === 'View' && props.style?.transform,
  );
  return icon.props.style.transform[0].rotate;
};

test('a press opens and closes the section, telling its owner before it does', () => {
  const shownAt: Record<string, boolean> = {};
  const onOpen = jest.fn(() => {
    shownAt.open = isBodyShown();
  });
  const onClose = jest.fn(() => {
    shownAt.close = isBodyShown();
  });
  render(section({ onOpen, onClose }));
  expect([isBodyShown(), iconAngle()]).toEqual([false, '180deg']);

  fireEvent.press(header());
  finishMoving();
  expect([isBodyShown(), iconAngle()]).toEqual([true, '0deg']);
  expect(header()).toBeExpanded();

  fireEvent.press(header());
  finishMoving();
  expect([isBodyShown(), iconAngle()]).toEqual([false, '180deg']);
  expect(header()).toBeCollapsed();
  expect(shownAt).toEqual({ open: false, close: true });
  expect([onOpen.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);
});

test('the first state holds until a press, and a disabled header takes none', () => {
  const onClose = jest.fn();
  const { rerender } = render(section({ isCollapsed: false, collapsibleIconType: 'cross' }));
  expect([isBodyShown(), iconAngle()]).toEqual([true, '0deg']);
  rerender(section({ isCollapsed: true, collapsibleIconType: 'cross', disabled: true, onClose }));
  fireEvent.press(header());
  finishMoving();
  expect(isBodyShown()).toBe(true);
  expect(onClose).not.toHaveBeenCalled();

  rerender(section({ collapsibleIconType: 'cross' }));
  fireEvent.press(header());
  finishMoving();
  expect([isBodyShown(), iconAngle()]).toEqual([false, '45deg']);
});
