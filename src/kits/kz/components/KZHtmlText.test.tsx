/*
 * Checks how the styles of kit, caller and tag combine, and that a line limit reaches the text as
 * a whole.
 */
import { render, screen } from '@testing-library/react-native';
import { KZHtmlText } from './KZHtmlText';

test("a caller's style for a tag replaces single properties of the kit's", () => {
  render(
    <KZHtmlText
      htmlText="<p>Paid</p><h4>When</h4>"
      htmlStyles={{ p: { color: 'red' } }}
      style={{ color: 'blue' }}
    />,
  );
  expect(screen.getByText(/Paid/)).toHaveStyle({ color: 'red', fontSize: 15, lineHeight: 24 });
  // The kit sets no colour for `h4`, so the blue of `style` shows. For `p` the caller's red wins.
  expect(screen.getByText('When')).toHaveStyle({ color: 'blue', fontSize: 16, fontWeight: '600' });
});

test('a limit of lines holds for the whole text', () => {
  render(<KZHtmlText htmlText="<p>Paid</p><p>Today</p>" numberOfLines={2} testID="text" />);
  expect(screen.getByTestId('text')).toHaveProp('numberOfLines', 2);
  expect(screen.getByTestId('text')).toHaveTextContent(/Paid\s+Today/);
});
