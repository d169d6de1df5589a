import { fireEvent, render, screen } from '@testing-library/react-native';
import { SmartKeyProvider } from '../support/smartKeys';
import { ZNKTextInputHeader } from './ZNKTextInputHeader';

test('searches and closes, with a way back only where there is one', () => {
  const onChangeText = jest.fn();
  const onClose = jest.fn();
  const onBackButtonPress = jest.fn();
  const header = { smartKey: 'search_field', placeholder: 'Country', onChangeText, onClose };
  const t = (key: string) => `text of ${key}`;
  const { rerender } = render(<ZNKTextInputHeader {...header} />, {
    wrapper: ({ children }) => (
      <SmartKeyProvider value={{ i18n: { t }, a11y: { t }, isDev: false }}>
        {children}
      </SmartKeyProvider>
    ),
  });
  // The key is read aloud and not drawn.
  expect(screen.getByLabelText('text of search_field').props.placeholder).toBe('Country');
  expect(screen.queryByText('text of search_field')).toBeNull();
  fireEvent.changeText(screen.getByPlaceholderText('Country'), 'Viet');
  expect(onChangeText).toHaveBeenCalledWith('Viet');
  fireEvent.press(screen.getByText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);

  expect(screen.queryByLabelText('Back')).toBeNull();
  rerender(<ZNKTextInputHeader {...header} onBackButtonPress={onBackButtonPress} />);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(onBackButtonPress).toHaveBeenCalledTimes(1);
});
