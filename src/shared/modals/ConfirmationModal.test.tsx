import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ConfirmationModal } from './ConfirmationModal';

const labels = () =>
  screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);

test('asks with two buttons, which rest while the answer is worked on', () => {
  const onPrimaryButtonPress = jest.fn();
  const onSecondaryButtonPress = jest.fn();
  const content = jest.fn(() => <Text>Your seats will be released.</Text>);
  const dialog = (loading: boolean) => (
    <ConfirmationModal
      isVisible
      title="Cancel booking?"
      content={content}
      primaryButtonText="Cancel it"
      secondaryButtonText="Keep it"
      loading={loading}
      onPrimaryButtonPress={onPrimaryButtonPress}
      onSecondaryButtonPress={onSecondaryButtonPress}
    />
  );
  const { rerender } = render(dialog(false));
  expect(screen.getByText('Cancel booking?')).toBeVisible();
  expect(screen.getByText('Your seats will be released.')).toBeVisible();
  expect(labels()).toEqual(['Keep it', 'Cancel it']);

  fireEvent.press(screen.getByLabelText('Keep it'));
  expect(onSecondaryButtonPress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Cancel it'));
  rerender(dialog(true));
  expect(screen.getByText('Cancel it')).not.toBeVisible();
  fireEvent.press(screen.getByLabelText('Keep it'));
  fireEvent.press(screen.getByLabelText('Cancel it'));
  expect(onPrimaryButtonPress).toHaveBeenCalledTimes(1);
  expect(onSecondaryButtonPress).toHaveBeenCalledTimes(1);
});

test('takes note with one button and is hidden unless asked for', () => {
  const { rerender } = render(<ConfirmationModal primaryButtonText="OK" />);
  expect(labels()).toEqual([]);
  rerender(<ConfirmationModal isVisible primaryButtonText="OK" secondaryButtonText="" />);
  expect(labels()).toEqual(['OK']);
});
