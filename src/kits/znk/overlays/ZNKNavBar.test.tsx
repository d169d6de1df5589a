import { setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ZNKNavBar } from './ZNKNavBar';

const { BUTTON_VIEW } = ZNKNavBar.MIDDLE_VIEW_VARIANTS;

test.each`
  variant      | name
  ${undefined} | ${'Back'}
  ${''}        | ${'Back'}
  ${'other'}   | ${'Back'}
  ${'cancel'}  | ${'Cancel'}
`('the start button of the variant $variant is read as $name', ({ variant, name }) => {
  const onStartComponentPress = jest.fn();
  const bar = <ZNKNavBar startComponentVariant={variant} />;
  const { rerender } = render(bar);
  fireEvent.press(screen.getByRole('button', { name }));
  rerender(
    <ZNKNavBar startComponentVariant={variant} onStartComponentPress={onStartComponentPress} />,
  );
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onStartComponentPress.mock.calls).toEqual([[]]);
});

test.each`
  os           | lines
  ${'android'} | ${undefined}
  ${'ios'}     | ${1}
`('the middle holds texts or a button on $os', ({ os, lines }) => {
  setPlatform(os);
  const onButtonPress = jest.fn();
  const { rerender } = render(<ZNKNavBar title="Bali" subtitle="Island" />);
  expect(screen.getByRole('header', { name: 'Bali' }).props.numberOfLines).toBe(lines);
  expect(screen.getByText('Island').props.numberOfLines).toBe(lines);

  rerender(
    <ZNKNavBar
      middleViewVariant={BUTTON_VIEW}
      title="Bali"
      subtitle="Island"
      onButtonPress={onButtonPress}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Bali' }));
  expect(onButtonPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Island')).toBeNull();
});
