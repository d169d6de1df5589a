/*
 * Drives the menu through whole screens: press the header's button, settle, press a row, settle
 * again. Links are observed as calls to the host's native module and routes by the text of the
 * screen they reach. Fake timers separate what happens at once from what waits for the menu to
 * leave, so forgetting to settle changes what a test sees.
 */
import { callsTo, setPlatform } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ROUTE_DEBUG_SETTINGS } from '@/shared/navigation/coreRouteNames';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { navigationService } from '@/shared/navigation/navigationService';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ContextualMenuButton } from './ContextualMenuButton';
import { getDefaultMapping } from './getDefaultMapping';
import { withContextualMenuDialog } from './withContextualMenuDialog';

const Home = wrapScreen(() => <Text>home</Text>);
/**
 * Shows nothing but the title parameter, which proves that the row's params arrive.
 */
const Settings = ({ navigation }: NavigationProps) => <Text>{navigation.getParam('title')}</Text>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Lets the menu's state change, then lets the menu move. */
function settle() {
  // The first step fires the zero-delay timer of useNextTurn. It has an act of its own so that the
  // new visibility is rendered, and the animation started, before the second step runs it to its
  // end.
  act(() => jest.advanceTimersByTime(1));
  act(() => jest.advanceTimersByTime(1000));
}

function openMenu() {
  fireEvent.press(screen.getByRole('button', { name: 'Menu' }));
  settle();
}

test.each`
  os           | when                        | openedAtOnce
  ${'android'} | ${'at once'}                | ${['quorvanta://homepage']}
  ${'ios'}     | ${'when the menu has gone'} | ${[]}
`('on $os a link row opens its link once, $when, however often it is tapped', (row) => {
  setPlatform(row.os);
  renderScreen(Home);
  expect(screen.queryByText('BACK TO HOME')).toBeNull();
  openMenu();
  // getByText throws when there is no match, so the bare call is an assertion.
  screen.getByText('V5.12.0');
  // The second tap repeats the row and the third picks another; neither may open anything.
  for (const text of ['BACK TO HOME', 'BACK TO HOME', 'HELP']) {
    fireEvent.press(screen.getByText(text));
  }
  const opened = () => callsTo('QVNDeeplink', 'openURL').map(([link]) => link);
  // Checked before settling: Android has opened the link by now, iOS not yet.
  expect(opened()).toEqual(row.openedAtOnce);
  settle();
  expect(screen.queryByText('HELP')).toBeNull();
  expect(opened()).toEqual(['quorvanta://homepage']);
});

test('testers reach the debug settings, whose screen gets its title', () => {
  // No platform is set here, so the test host's default bundle id must be one for testers, or the
  // row is missing.
  renderScreen(Home, { screens: { [ROUTE_DEBUG_SETTINGS]: Settings } });
  openMenu();
  fireEvent.press(screen.getByText('DEBUG SETTINGS'));
  settle();
  // After settling this finds the title of the new screen. A menu row still on show would be a
  // second match and throw.
  screen.getByText('DEBUG SETTINGS');
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([]);
});

test.each(['CLOSE', 'V5.12.0'])('a tap on %s only closes the menu', (text) => {
  renderScreen(Home);
  openMenu();
  fireEvent.press(screen.getByText(text));
  settle();
  expect(screen.queryByText('HELP')).toBeNull();
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([]);
});

test('a screen can have rows of its own, and only its own menu opens', () => {
  const rows = [{ label: 'ORDERS', url: 'quorvanta://orders' }];
  const Orders = withContextualMenuDialog(rows)(() => <Text>orders</Text>);
  renderScreen(Home, { screens: { 'Test/Orders': Orders } });
  act(() => navigationService.push({ routeName: 'Test/Orders' }));
  openMenu();
  screen.getByText('ORDERS');
  // Hidden elements count too, so the menu of the screen underneath must not have opened either.
  expect(screen.queryByText('HELP', { includeHiddenElements: true })).toBeNull();
});

test('two quick taps on the button open twice', () => {
  const setParams = jest.fn();
  const onOpen = jest.fn();
  renderScreen(() => <ContextualMenuButton navigation={{ setParams }} onOpen={onOpen} />);
  const button = screen.getAllByRole('button', { name: 'Menu' })[0];
  fireEvent.press(button);
  fireEvent.press(button);
  settle();
  // Unlike the rows, the button doesn't swallow the second tap.
  expect(setParams).toHaveBeenCalledTimes(2);
  expect(onOpen).toHaveBeenCalledTimes(2);
});

// The match is case-sensitive: "Staging" gets the three common rows, "staging" a fourth for the
// debug settings. A missing id counts as an ordinary build.
test.each([
  ['com.quorvanta.app', 3],
  ['com.quorvanta.Staging', 3],
  ['com.quorvanta.staging', 4],
  [undefined, 3],
])('a build named %s has %d rows', (bundleId, count) => {
  setPlatform('ios', { bundleId });
  expect(getDefaultMapping()).toHaveLength(count);
});
