import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { KZNavigationBar, type KZNavigationBarProps } from './KZNavigationBar';

test.each<[KZNavigationBarProps, number[]]>([
  [{}, [48]],
  [{ showDivider: true }, [47, 1]],
  [{ type: 'EXPANDED' }, [48, 48]],
  [{ type: 'EXPANDED', showDivider: true }, [48, 47, 1]],
])('the rows of a bar with %j are %j high', (props, heights) => {
  render(<KZNavigationBar {...props} testID="bar" />);
  const rows = screen.getByTestId('bar').children;
  expect(
    rows.map((row) => typeof row !== 'string' && StyleSheet.flatten(row.props.style).height),
  ).toEqual(heights);
});

test('an icon shows where its press has an effect', () => {
  const onBackActionPress = jest.fn();
  const onSecondActionPress = jest.fn();
  render(
    <KZNavigationBar
      title="Refund"
      subtitle="Paid"
      color="TRANSPARENT"
      titleSize="HUGE"
      onBackActionPress={onBackActionPress}
      FirstActionIcon={CheckIcon}
      firstActionLabel="Done"
      SecondActionIcon={CheckIcon}
      secondActionLabel="Keep"
      onSecondActionPress={onSecondActionPress}
    />,
  );
  expect(screen.getByText('Refund')).toHaveStyle({ color: '#f0f1f2', fontSize: 20 });
  expect(screen.getByText('Paid')).toHaveStyle({ color: '#f0f1f2', fontSize: 12 });
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Back',
    'Keep',
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Keep' }));
  expect(onSecondActionPress).toHaveBeenCalledTimes(1);
  expect(onBackActionPress).not.toHaveBeenCalled();
});
