import { callsTo, host, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DefaultRoot } from './DefaultRoot';

const reports = () => host.events.map((event) => event.kind === 'error' && event.message);

async function openFallback() {
  const view = render(<DefaultRoot rootTag={1} deepLink="quorvanta://promotion" />);
  await screen.findByText('Oops, the system encountered a temporary error');
  return view;
}

test('lets the traveller try again, which is the one thing reported', async () => {
  const { unmount } = await openFallback();
  fireEvent.press(screen.getByText('Try Again'));
  expect(callsTo('QVNScreenNavigation', 'recreate')).toHaveLength(1);
  unmount();

  // The second tap of a double tap meets the view that the host has made anew.
  await openFallback();
  fireEvent.press(screen.getByText('Try Again'));
  expect(callsTo('QVNScreenNavigation', 'recreate')).toHaveLength(1);
  expect(reports()).toEqual(['Show DefaultView | Button click']);
});

test('speaks the user’s language, survives a redraw, and reports that the traveller went back', async () => {
  setPlatform('android', { language: 'id' });
  const { rerender, unmount } = render(<DefaultRoot rootTag={1} />);
  const button = await screen.findByText('Coba Lagi');
  rerender(<DefaultRoot rootTag={1} automationMode />);
  expect(button).toBeVisible();
  expect(reports()).toEqual([]);

  await act(async () => fireEvent.press(screen.getByLabelText('Kembali')));
  expect(callsTo('QVNScreenNavigation', 'finish')).toHaveLength(1);
  unmount();
  expect(reports()).toEqual(['Show DefaultView | Back']);
});
