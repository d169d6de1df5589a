/*
 * Measures what the app's own navigator and store add to the opening of a root, by showing the
 * same small screen in a feature navigator and in a bare one. The screen reports itself:
 * untilShown puts a promise's resolve into screenIsThere, and the effect in BookingList calls it
 * once the screen is mounted. That variable is shared, so only one opening can be waited for at a
 * time.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { createFeatureNavigator } from '@/roots/createFeatureNavigator';
import type { RootInitialProps } from '@/shared/navigation/types';
import { useOnce } from '@/shared/navigation/useOnce';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { type Row, ratio } from '../measure';
import { opening } from '../openView';

const ROUNDS = 101;
const BOOKINGS = 12;

let screenIsThere = () => {};

/** A first screen of the usual size: a dozen cards with three lines each. */
function BookingList() {
  // The arrow function looks up screenIsThere when the effect runs, so it calls the function that
  // is set by then, not the one from the time of the render.
  useEffect(() => screenIsThere(), []);
  return (
    <View style={styles.page}>
      {Array.from({ length: BOOKINGS }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes.
        <View key={index} style={styles.card}>
          <Text style={styles.title}>Jakarta to Singapore</Text>
          <Text>{`Booking ${index + 1}`}</Text>
          <Text>2 travellers</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  card: { padding: 12, marginBottom: 8, borderRadius: 6, backgroundColor: '#FFFFFF' },
  title: { fontSize: 16, fontWeight: '600' },
});

const ROUTE = 'Bench/BookingList';

function FeatureRoot(props: RootInitialProps) {
  const store = useAppStore(createAppStore);
  // The navigator is a component type. A new one on each render would make React unmount the whole
  // screen and start again, so it is made once per root.
  const Navigator = useOnce(() =>
    createFeatureNavigator(props.rootTag, { [ROUTE]: BookingList }, { routeName: ROUTE }),
  );
  return (
    <Provider store={store}>
      <Navigator {...props} />
    </Provider>
  );
}

const Stack = createNativeStackNavigator();

function BareRoot() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={ROUTE} component={BookingList} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/**
 * Has to be called before the screen mounts: the effect runs once per mount, and a resolve that is
 * set later would wait for the next opening.
 */
const untilShown = () =>
  new Promise<void>((resolve) => {
    screenIsThere = resolve;
  });

/** How many times as long a feature's root takes to its first screen as the bare navigator does. */
export default async function compareOpening(): Promise<Row[]> {
  const times = await ratio(
    opening('Bare', BareRoot, { untilShown }),
    opening('Feature', FeatureRoot, { untilShown }),
    ROUNDS,
  );
  return [
    { what: 'opening a root takes', times, compared: 'as long as a bare navigator', atMost: 1.3 },
  ];
}
