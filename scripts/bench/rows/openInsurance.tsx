/*
 * Compares the opening of the whole insurance root with that of its landing page in a plain stack
 * navigator. Both get their data from SampleRequest and count as open at the same text, so the
 * ratio shows what the root adds around the page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Provider } from 'react-redux';
import { InsuranceLandingPage } from '@/insurance/landing/InsuranceLandingPage';
import { InsuranceRoot } from '@/insurance/root/InsuranceRoot';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { type Row, ratio } from '../measure';
import { opening, untilText } from '../openView';
import { SampleRequest } from '../sampleBackend';

const ROUNDS = 61;

const untilShown = untilText('Get Your Trips Covered');

const Stack = createNativeStackNavigator();
const createStore = () => createAppStore({ middlewares: insuranceMiddlewares });
/**
 * Kept outside BareRoot, since a component made during a render would be a new type each time and
 * React would mount the page anew.
 */
const Page = () => <InsuranceLandingPage navigation={useNavigationCompat()} />;

function BareRoot() {
  return (
    <Provider store={useAppStore(createStore)}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Bench/Insurance" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}

/** How many times as long insurance takes to its landing page as a bare navigator with the same page. */
export default async function compareInsurance(): Promise<Row[]> {
  const { XMLHttpRequest } = globalThis;
  Object.assign(globalThis, { XMLHttpRequest: SampleRequest });
  // The bare navigator is the measure: 100 ms there and 130 ms for the root would just meet the
  // limit of 1.3. Requests start during the rounds, so the real XMLHttpRequest returns only after
  // them.
  const times = await ratio(
    opening('BareInsurance', BareRoot, { untilShown }),
    opening('INSURANCE', InsuranceRoot, { untilShown }),
    ROUNDS,
  );
  Object.assign(globalThis, { XMLHttpRequest });
  return [
    {
      what: 'opening insurance takes',
      times,
      compared: 'as long as a bare navigator',
      atMost: 1.3,
    },
  ];
}
