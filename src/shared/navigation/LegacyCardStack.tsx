import type { NavigationState, ParamListBase, RouteProp } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { View } from 'react-native';
import { useRootPlace } from '@/platform/OpenRoot';
import { isAndroid, isiOS } from '@/platform/operatingSystem';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { findInitialRoute } from './findInitialRoute';
import { legacyDefaultHeaderOptions } from './headers/legacyDefaultHeaderOptions';
import { type CardStackScreen, getLegacyNavigation, useLegacyNavigation } from './legacyNavigation';
import { legacyTransitionConfig } from './legacyTransitionConfig';
import { isBackFromFirstScreen, stackRouter } from './stackRouter';
import { toCardStackOptions } from './toCardStackOptions';
import type { RouteData, RouteMap, ScreenComponent } from './types';

const Stack = createStackNavigator();

interface LegacyCardStackProps {
  routeMap: RouteMap;
  initialRoute: RouteData;
  /** Told the state before each action that the stack itself takes. */
  beforeAction(state: NavigationState): void;
}

/** The library's card stack, for screens that were written for an older one. */
export function LegacyCardStack({ routeMap, initialRoute, beforeAction }: LegacyCardStackProps) {
  const { isInFront } = useRootPlace();
  const firstRoute = findInitialRoute(routeMap, initialRoute);
  return (
    <Stack.Navigator
      initialRouteName={firstRoute?.routeName}
      // The native screens stay in use for the other roots of the same runtime.
      detachInactiveScreens={false}
      screenOptions={getScreenOptions}
      screenListeners={({ route }) => ({
        focus() {
          noteChangeUnderFinger();
          reenter(route);
        },
      })}
      UNSTABLE_router={stackRouter({
        isInFront,
        initialParams: firstRoute?.params,
        beforeAction(action, state) {
          if (!isBackFromFirstScreen(action, state)) beforeAction(state);
        },
      })}
    >
      {Object.values(routeMap).map(({ key, routeName, screen }) => (
        <Stack.Screen key={key} name={routeName} options={(pair) => getOwnOptions(screen, pair)}>
          {() => <CardScreen Screen={screen} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

const getScreenOptions = (): StackNavigationOptions => ({
  headerMode: isAndroid() ? 'screen' : 'float',
  headerTitleAlign: isiOS() ? 'center' : 'left',
  ...legacyTransitionConfig,
});

function getOwnOptions(screen: ScreenComponent | undefined, pair: CardStackScreen) {
  const navigation = getLegacyNavigation(pair);
  const defaults = legacyDefaultHeaderOptions({ navigation });
  const declared = screen?.navigationOptions;
  const own =
    typeof declared === 'function'
      ? declared({ navigation, navigationOptions: defaults })
      : declared;
  // Without a title the library would show the route's name.
  return toCardStackOptions({ title: '', ...defaults, ...own }, navigation);
}

/** A screen may ask to be told when the user comes back to it. */
function reenter({ params }: RouteProp<ParamListBase>): void {
  const { transition } = (params ?? {}) as { transition?: { onReenter?: unknown } };
  if (typeof transition?.onReenter === 'function') transition.onReenter();
}

function CardScreen({ Screen }: { Screen?: ScreenComponent }) {
  const navigation = useLegacyNavigation();
  return Screen ? <Screen navigation={navigation} /> : <View />;
}
