import { callsTo } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { CalloutType } from './calloutStyle';
import { KZCallout, type KZCalloutProps } from './KZCallout';

/** The look of the frame in the outer box. */
function frameStyle() {
  const [frame] = screen.getByTestId('callout').children;
  return StyleSheet.flatten(typeof frame === 'string' ? {} : frame.props.style);
}

test.each<[Omit<KZCalloutProps, 'title'>, object]>([
  [{ type: 'GREY' }, { backgroundColor: '#ffffff', borderColor: '#c1c4c6', paddingLeft: 12 }],
  [
    { type: 'BLUE', style: { backgroundColor: 'red', paddingLeft: 0 } },
    { backgroundColor: 'red', borderColor: '#f5fbff', paddingLeft: 0, paddingRight: 12 },
  ],
])('the frame of %j is %j', (props, style) => {
  render(<KZCallout title="Refund" testID="callout" {...props} />);
  expect(frameStyle()).toMatchObject(style);
});

test('the colours of the texts are replaced one by one', () => {
  render(
    <KZCallout
      type="RED"
      title="Refund"
      message="Paid <b>today</b>"
      ctaButtonTitle="Details"
      style={{ titleTextColor: 'red' }}
    />,
  );
  expect(screen.getByText('Refund')).toHaveStyle({ color: 'red' });
  expect(screen.getByText('Paid today')).toHaveStyle({ color: '#3e0923', fontSize: 12 });
  expect(screen.getByText('Details')).toHaveStyle({ color: '#8b1842' });
});

test('the action and links open what they name; the close button hides the callout for good', () => {
  const onAction = jest.fn();
  const onClose = jest.fn();
  const callout = (
    <KZCallout
      type="GREEN"
      title="Refund"
      message='Paid. <a href="quorvanta://refund">See it</a>'
      ctaButtonTitle="Details"
      onAction={onAction}
      showCloseButton
      onClose={onClose}
    />
  );
  render(callout);
  fireEvent.press(screen.getByRole('link', { name: 'See it' }));
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://refund']]);
  fireEvent.press(screen.getByRole('button', { name: 'Details' }));
  expect(onAction).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  screen.rerender(callout);
  expect(screen.getByText('Refund', { includeHiddenElements: true })).not.toBeVisible();
});

test('a type that does not exist is told', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<KZCallout type={'CONTRAST' as CalloutType} />)).toThrow(
    'Unknown Callout type: CONTRAST',
  );
  log.mockRestore();
});
