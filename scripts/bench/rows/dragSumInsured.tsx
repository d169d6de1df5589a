/*
 * Times a drag of a slider's thumb over ten stops and back, once in the app's list of life
 * insurance plans and once beside a single line of text. PlansRequest answers the list's request
 * with made-up plans, so it takes the place of XMLHttpRequest until the last round is over. Both
 * views are opened first; ratio then calls the function that dragging gave for each, and every
 * call is one full drag.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import type { SumInsuredGroup } from '@/insurance/life-health/sum-insured/curatedPlans';
import { InsuranceLifePlanList } from '@/insurance/life-health/sum-insured/sumInsuredLists';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { ZNKSlider } from '@/kits/znk';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { type Row, ratio } from '../measure';
import { openToUse, pause, settle } from '../openToUse';
import { SampleRequest } from '../sampleBackend';

const ROUNDS = 41;
const STOPS = 10;
const PLANS = 20;

/**
 * Ten sums with twenty plans each. Plan ids run on from one sum to the next and never repeat: stop
 * 3 and plan 4 give 3 * 20 + 4 = 64.
 */
const insurancePlanList = Array.from(
  { length: STOPS },
  (_, stop): SumInsuredGroup => ({
    key: `${stop}`,
    keyLabel: `${stop}`,
    keyValue: { amount: stop + 1, currency: 'IDR' },
    insurancePlans: Array.from({ length: PLANS }, (_, plan) => ({
      planId: stop * PLANS + plan,
      planName: `Plan ${plan + 1}`,
      price: { amount: 41_000, currency: 'IDR' },
    })),
  }),
);

/**
 * Any request gets the same plans. The answer waits for a microtask, so onloadend runs after send
 * has returned, as it would with a real request.
 */
class PlansRequest extends SampleRequest {
  send() {
    this.status = 200;
    this.responseText = JSON.stringify({ insurancePlanList });
    queueMicrotask(() => this.onloadend());
  }
}

const Stack = createNativeStackNavigator();
const createStore = () => createAppStore({ middlewares: insuranceMiddlewares });
const Page = () => <InsuranceLifePlanList navigation={useNavigationCompat()} />;

const Plans = () => (
  <Provider store={useAppStore(createStore)}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Bench/Plans" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

/**
 * The least a slider can do: each stop changes one amount, from Rp 1 to Rp 10. The stops count
 * from 0, so the highest is STOPS - 1.
 */
function BareSlider() {
  const [stop, setStop] = useState(0);
  return (
    <View style={{ flex: 1 }}>
      <Text>Rp {stop + 1}</Text>
      <ZNKSlider value={0} maximumValue={STOPS - 1} onChange={setStop} />
    </View>
  );
}

/**
 * The identifier stays the same, so the browser events read as one finger from start to end. On
 * touchend the finger no longer touches anything: touches is empty, and only changedTouches still
 * names it.
 */
const drag = (thumb: Element, type: string, clientX: number, clientY: number) => {
  const touch = new Touch({ identifier: 1, target: thumb, clientX, clientY, pageX: clientX });
  const touches = type === 'touchend' ? [] : [touch];
  const event = { touches, changedTouches: [touch], bubbles: true, cancelable: true };
  thumb.dispatchEvent(new TouchEvent(type, event));
};

/** Opens a view with a slider. Each call then drags the thumb over all stops and back. */
async function dragging(name: string, root: () => React.ReactNode) {
  const find = openToUse(name, root);
  await find('[role=slider]');
  await pause(500);

  return async () => {
    const { left, top } = (await find('[role=slider]')).getBoundingClientRect();
    const [x, y] = [left + 10, top + 10];
    const surface = (await find('[data-testid=slider-container]')).lastElementChild as Element;
    drag(surface, 'touchstart', x, y);
    const start = performance.now();
    // Moves 1 to 10 go right in steps of 40 pixels and 11 to 20 come back: move 10 is at x + 400,
    // move 11 at x + 360 and move 20 at x again. Each drag thus ends where the next begins.
    // Waiting after each move keeps several moves from being drawn as one.
    for (let move = 1; move <= 2 * STOPS; move++) {
      drag(surface, 'touchmove', x + 40 * (move <= STOPS ? move : 2 * STOPS - move), y);
      await settle();
    }
    const duration = performance.now() - start;
    drag(surface, 'touchend', x, y);
    await settle();
    return duration;
  };
}

/** How many times as long a drag over ten sums takes beside twenty plans as with an amount alone. */
export default async function compareSliders(): Promise<Row[]> {
  const { XMLHttpRequest } = globalThis;
  Object.assign(globalThis, { XMLHttpRequest: PlansRequest });
  const times = await ratio(
    await dragging('BareSlider', BareSlider),
    await dragging('SumInsured', Plans),
    ROUNDS,
  );
  Object.assign(globalThis, { XMLHttpRequest });
  return [
    {
      what: 'dragging over ten sums insured takes',
      times,
      compared: 'as long as without their plans',
      atMost: 1.5,
    },
  ];
}
