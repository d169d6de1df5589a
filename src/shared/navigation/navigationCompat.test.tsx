/*
 * Checks, on rendered screens, which navigation object a component receives and what its header
 * shows. Most tests mount through `renderScreen`, while the card stack test builds its own
 * navigator. A component written for the tests stores the navigation object from its props in a
 * shared variable, and the test then calls that object inside `act` and reads the resulting text.
 * The variable keeps the object of whichever such component rendered last, so it matters which
 * screens write to it.
 */
import { setPlatform } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { NavigatorKindContext } from './NavigatorKindContext';
import {
  type NavigationFocusProps,
  type NavigationProps,
  withNavigation,
  withNavigationFocus,
} from './navigationCompat';
import navigationService from './navigationService';
import type { CompatNavigation, NavigationOptions, ScreenStatics } from './types';
import withAppFocus from './withAppFocus';

let navigation: CompatNavigation;

function Screen(props: NavigationProps) {
  navigation = props.navigation;
  return <Text>content</Text>;
}

/**
 * Each call wraps `Screen` in a new component, so options attached for one test never end up on
 * `Screen` itself or in another test.
 */
const screenWith = (navigationOptions: ScreenStatics['navigationOptions']) =>
  Object.assign((props: NavigationProps) => <Screen {...props} />, { navigationOptions });

/** The slot of the phone's header in which a text stands. */
function slotOf(text: string): string | undefined {
  // Climbs from the text to the nearest ancestor whose `type` prop names a slot. The result is
  // undefined both when the text isn't drawn and when it stands outside a slot.
  let view = screen.queryByText(text)?.parent;
  while (view && !['left', 'center', 'right'].includes(view.props.type)) view = view.parent;
  return view?.props.type;
}

test.each<[os: 'android' | 'ios' | 'web', options: NavigationOptions, slot: string | undefined]>([
  ['android', { title: 'Policy' }, 'left'],
  ['android', { title: 'Policy', headerLeft: null }, undefined],
  ['android', { title: 'Policy', headerTitleAlign: 'center' }, 'center'],
  ['android', { headerCenter: 'Policy', headerTitle: 'Claim' }, 'left'],
  ['ios', { title: 'Policy' }, 'center'],
  ['ios', { title: 'Policy', headerLeft: null }, 'center'],
  ['web', { title: 'Policy' }, undefined],
])('%s puts the title of %j in the %s slot', (os, options, slot) => {
  setPlatform(os);
  renderScreen(screenWith(options));
  expect(slotOf('Policy')).toBe(slot);
});

test('a title that is set later stands in the centre with the subtitle, or the headerTitle does', () => {
  setPlatform('android');
  renderScreen(screenWith({}), { params: { subtitle: 'QV-1' } });
  act(() => navigation.setOptions({ title: 'Policy' }));
  expect(slotOf('Policy')).toBe('center');
  expect(screen.getAllByText('QV-1')).toHaveLength(2);

  // `headerTitle` takes precedence over the centre part that is made from `title`, so "Claim" is
  // drawn and "Policy" disappears.
  act(() => navigation.setOptions({ title: 'Policy', headerTitle: 'Claim', headerRight: null }));
  expect(slotOf('Claim')).toBe('center');
  expect(slotOf('Policy')).toBeUndefined();
  expect(screen.queryByLabelText('Menu')).toBeNull();
});

const Seats = ({ navigation: { getParam, state } }: NavigationProps) => (
  <Text>{[state.routeName, getParam('seats', 4), getParam('row', 7)].join()}</Text>
);

test('a screen reads its parameters and opens another with a record', () => {
  renderScreen(Screen, { screens: { 'Test/Next': Seats } });
  expect(navigation.getParam('seats', 2)).toBe(2);

  // Fallbacks apply to null and undefined but not to other falsy values: `seats: 0` stays 0, while
  // `row: null` becomes 7.
  act(() => navigation.navigate({ routeName: 'Test/Next', params: { seats: 0, row: null } }));
  screen.getByText('Test/Next,0,7');
});

test('a screen that is covered replaces itself, and not what covers it', () => {
  renderScreen(Screen, { screens: { 'Test/Next': Seats } });
  // Both functions belong to the first screen. `Seats` doesn't write to the shared variable, and
  // `replace` is still called for the first screen once it is covered.
  const { replace, push } = navigation;
  act(() => push('Test/Next', { seats: 1 }));
  act(() => replace('Test/Next', { seats: 2 }));
  screen.getByText('Test/Next,1,7');
  // Until this pop the upper screen still reads 1. Removing it uncovers the replacement, which
  // reads 2.
  act(() => navigationService.pop());
  screen.getByText('Test/Next,2,7');
});

test('a wrapped component gets the navigation of the screen in whose header it stands', () => {
  const Name = withNavigation(({ navigation: { getParam } }: NavigationProps) => (
    <Text>{`header of ${getParam('name')}`}</Text>
  ));
  // Both routes share this one element, so the name it shows must come from the header around it
  // and not from its props.
  const Named = screenWith({ headerRight: <Name /> });
  renderScreen(Named, { params: { name: 'A' }, screens: { 'Test/Next': Named } });
  act(() => navigation.push('Test/Next', { name: 'B' }));
  screen.getByText('header of A', { includeHiddenElements: true });
  screen.getByText('header of B');
});

test('the header of a wrapped screen follows its parameters', () => {
  // `withNavigation` copies no statics, so these options reach the header through the wrapper's
  // layout effect, which runs again when `setParams` yields a new route.
  const Wrapped = withNavigation(
    screenWith(({ navigation: { getParam } }) => ({ title: getParam('name', 'none') })),
  );
  renderScreen(Wrapped);
  screen.getByText('none');
  act(() => navigation.setParams({ name: 'Ayu' }));
  screen.getByText('Ayu');
});

test('opening a screen draws none of the headers anew that are there', () => {
  const Mark = jest.fn(() => null);
  // Kept outside the options function because options are compared shallowly. A function created
  // at each call would count as a change and draw the header again.
  const headerRight = () => <Mark />;
  renderScreen(
    screenWith(() => ({ title: 'Policy', headerRight })),
    { screens: { 'Test/Next': Seats } },
  );
  act(() => navigation.push('Test/Next'));
  expect(Mark).toHaveBeenCalledTimes(1);
});

const Focus = ({ isFocused }: NavigationFocusProps) => <Text>{`focused ${isFocused}`}</Text>;

test('on the card stack a wrapped component gets the card stack’s navigation and its focus', () => {
  const Stack = createStackNavigator();
  const Card = withNavigationFocus((props: NavigationFocusProps) => (
    <>
      <Screen {...props} />
      <Focus {...props} />
    </>
  ));
  render(
    <NavigatorKindContext value="legacy">
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Card" component={Card} />
          <Stack.Screen name="Next">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigatorKindContext>,
  );
  expect(navigation.isNative).toBeFalsy();
  screen.getByText('focused true');
  act(() => navigation.push('Next'));
  // The covered card stays mounted but is hidden from ordinary queries.
  screen.getByText('focused false', { includeHiddenElements: true });
});

const Bookmark = withAppFocus(({ isAppFocused }: { isAppFocused: boolean }) => (
  <Text>{`in front ${isAppFocused}`}</Text>
));

const PageWithBookmark = (props: NavigationProps) => (
  <>
    <Screen {...props} />
    <Bookmark />
  </>
);

test('what happens to the app behind a covered screen leaves it as it was', () => {
  let setAppState = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    setAppState = listener as typeof setAppState;
    return {
      // After unsubscribing, a state change reaches nobody, as with a real subscription.
      remove: () => {
        setAppState = () => {};
      },
    };
  });
  AppState.currentState = 'active';
  renderScreen(PageWithBookmark, { screens: { 'Test/Next': () => null } });
  act(() => setAppState('background'));
  screen.getByText('in front false');
  act(() => setAppState('active'));
  act(() => navigation.push('Test/Next'));
  // Sent while the page is covered. A page that still took it in would read "in front false" after
  // going back.
  act(() => setAppState('background'));
  act(() => navigation.goBack());
  screen.getByText('in front true');
});
