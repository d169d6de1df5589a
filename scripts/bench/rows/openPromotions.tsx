/*
 * Compares the opening of the promotions root with that of its landing page in a plain stack
 * navigator, which brings only the query client and the store along. SampleRequest answers the
 * requests of both, and both count as open once the same text appears, so the difference lies in
 * what the root does around the page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'react-redux';
import { PromoLandingScreen } from '@/promo/landing/PromoLandingScreen';
import { PromoRoot } from '@/promo/root/PromoRoot';
import { bookmarkReducerMap } from '@/saved-items/BookmarkReducer';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { createQueryClient } from '@/shared/queries/queryClient';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { type Row, ratio } from '../measure';
import { opening, untilText } from '../openView';
import { SampleRequest } from '../sampleBackend';

const ROUNDS = 61;

const Stack = createNativeStackNavigator();
const createStore = () => createAppStore({ reducers: bookmarkReducerMap });
const Page = () => <PromoLandingScreen navigation={useNavigationCompat()} />;

/**
 * Made once for the module, so all openings of the bare root share one cache, and what an earlier
 * round has loaded can still be there in a later one.
 */
const queryClient = createQueryClient();

function BareRoot() {
  return (
    <QueryClientProvider client={queryClient}>
      <Provider store={useAppStore(createStore)}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Bench/Promotions" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </QueryClientProvider>
  );
}

const untilShown = untilText('Things to Do');

/** How many times as long promotions take to their landing page as a bare navigator with the same page. */
export default async function comparePromotions(): Promise<Row[]> {
  // The real XMLHttpRequest is kept here and put back after the last round, as each opening may
  // send requests of its own.
  const { XMLHttpRequest } = globalThis;
  Object.assign(globalThis, { XMLHttpRequest: SampleRequest });
  const times = await ratio(
    opening('BarePromotions', BareRoot, { untilShown }),
    opening('PROMO', PromoRoot, { untilShown }),
    ROUNDS,
  );
  Object.assign(globalThis, { XMLHttpRequest });
  return [
    {
      what: 'opening promotions takes',
      times,
      compared: 'as long as a bare navigator',
      atMost: 1.5,
    },
  ];
}
