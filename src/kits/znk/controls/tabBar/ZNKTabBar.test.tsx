import { setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { ZNKTabBar } from './ZNKTabBar';

// The mark of something new moves for as long as it is shown.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each`
  variant         | isActive | color
  ${'top_bar'}    | ${true}  | ${'red'}
  ${'top_bar'}    | ${false} | ${'#CDD0D1'}
  ${'bottom_bar'} | ${true}  | ${'red'}
  ${'bottom_bar'} | ${false} | ${'#CDD0D1'}
`('a $variant tab with isActive $isActive has a $color label', ({ variant, isActive, color }) => {
  setPlatform('android');
  const onPress = jest.fn();
  render(
    <ZNKTabBar
      variant={variant}
      isActive={isActive}
      activeTabColor="red"
      label="Plans"
      badgeNumber="0"
      showIndicator
      Icon={<ClockIcon />}
      onPress={onPress}
    />,
  );
  expect(screen.getByText('Plans')).toHaveStyle({ color });
  fireEvent.press(screen.getByText('0'));
  fireEvent.press(screen.getByRole('tab', { selected: isActive }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('an iPhone reads the label and the count one by one; a count of nothing is not shown', () => {
  const { rerender } = render(<ZNKTabBar label="Plans" isActive badgeNumber={120} />);
  expect(screen.getByRole('tab', { name: 'Plans', selected: true })).toHaveTextContent('Plans');
  expect(screen.getByText('120')).toBeTruthy();
  rerender(<ZNKTabBar label="Plans" badgeNumber={0} />);
  expect(screen.root).toHaveTextContent('Plans');
});
