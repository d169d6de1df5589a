/*
 * Opens the whole vacation root on the landing page with sample answers and walks through it by
 * its visible texts. The first test follows the randomizer up to the screen view of the chosen
 * destination, the second a failed load, its retry and the way to the search page and back.
 */
import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { VacationRoot } from '@/vacation/root/VacationRoot';
import { vacationQueryClient } from '@/vacation/root/vacationQueryClient';

// Without this, the second test could find the countries of the first in the cache instead of its
// failure.
beforeEach(() => vacationQueryClient.clear());
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The other texts derive from the name, so the test can work out what to expect from whichever
 * place chance has chosen.
 */
const country = (geoId: string, name: string) => ({
  geoId,
  name,
  countryName: `The land of ${name}`,
  imageUrl: '',
  geoParents: [{ name: `Around ${name}` }],
});

const viewDescription = [{ componentName: 'Title', text: 'Where to?' }];

const open = (landingPageVD: number | object | undefined) => {
  const exceptions = { landingPageVD };
  answerFromSamples('', exceptions);
  render(<VacationRoot rootTag={1} />);
  // Handed back so that a test can change the answer later, before it retries.
  return exceptions;
};

const press = (text: string) => fireEvent.press(screen.getByText(text));
const getScreenViews = () =>
  host.events.flatMap((event) =>
    event.kind === 'event' && event.name === 'mobileApp.screenView' ? [event.properties] : [],
  );

test('chance chooses a place, which opens', async () => {
  open({ countries: [country('7', 'Bali'), country('8', 'Ubud')], viewDescription });
  await screen.findByText('Where to?');
  press('Take me somewhere');
  await act(() => jest.runAllTimersAsync());
  press('Take Me Somewhere');
  // While the strip spins, this button keeps its first text and is merely invisible.
  expect(screen.queryByText("Let's Go!")).toBeNull();
  // Long enough for the spin to end, as "Try Again" appears only then.
  await act(() => jest.advanceTimersByTimeAsync(2600));
  press('Try Again');
  // The second tap of a double tap.
  press('Cancel');
  await act(() => jest.advanceTimersByTimeAsync(2600));
  const { name } = country(
    '',
    screen.getByRole('image', { name: /^(Bali|Ubud)$/ }).props.accessibilityLabel,
  );
  // Chance decides between the two places, so the name is read from the window, which has a label
  // again after the spin.
  press("Let's Go!");
  await act(() => jest.runAllTimersAsync());
  expect(getScreenViews().at(-1)).toMatchObject({
    page: 'Vacation/Destination',
    param_countryName: `The land of ${name}`,
    param_vacationDestinationPageGeoLocationId: name === 'Bali' ? '7' : '8',
  });
});

test('a failed page keeps its search, leaves nothing to chance and can be tried again', async () => {
  const exceptions = open(500);
  await screen.findByText('Something Isn’t Right…');
  press('Take me somewhere');
  expect(screen.queryByText('Your Next Adventure')).toBeNull();

  // Lifts the exception, so the retry gets the ordinary sample.
  exceptions.landingPageVD = undefined;
  press('Try Again');
  await screen.findByText('Where the rain smells of cloves');
  press('Search destinations');
  const box = await screen.findByPlaceholderText('Search cities or landmarks');
  expect(box.props.autoFocus).toBe(true);

  // A double tap on "Close" leaves the page below open.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' })[0]);
  expect(callsTo('QVNScreenNavigation', 'finish')).toEqual([]);
});
