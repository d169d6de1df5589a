import type { BookingFormRouteParams } from '@/booking-form/BookingAccessor';
import {
  ROUTE_INSURANCE_ADDITIONAL_BENEFIT,
  ROUTE_INSURANCE_PAYMENT_DETAIL,
  ROUTE_INSURANCE_PLAN_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { findText } from '@/localisation/i18nFacade';
import { ROUTE_STD_BOOKING_FORM } from '@/shared/navigation/coreRouteNames';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { RouteParams, ScreenComponent, ScreenMap } from '@/shared/navigation/types';
import { createAppStore } from '@/shared/store/createAppStore';
import { answerFromSamples } from './answerFromSamples';
import { renderScreen } from './render';

interface Opening {
  params?: RouteParams;
  /** Further screens that can be opened from this one. */
  screens?: ScreenMap;
  customer?: string;
  exceptions?: Parameters<typeof answerFromSamples>[1];
}

const texts = { t: findText };

interface OpenedScreen {
  routeName: string;
  params: RouteParams;
}

let opened: OpenedScreen[];

function NextScreen({ navigation }: NavigationProps) {
  const { routeName, params = {} } = navigation.state;
  if (opened.at(-1)?.params !== params) opened.push({ routeName, params });
  return null;
}

/** Opens a screen of insurance by itself. The ways out of it lead to an empty screen that notes its parameters. */
export function openInsuranceScreen(
  Screen: ScreenComponent,
  { params, screens, customer, exceptions }: Opening = {},
) {
  const opens: OpenedScreen[] = [];
  opened = opens;
  const sent = answerFromSamples(customer, exceptions);
  const view = renderScreen(Screen, {
    params,
    smartKeys: { i18n: texts, a11y: texts, isDev: false },
    store: createAppStore({ middlewares: insuranceMiddlewares }),
    screens: {
      [ROUTE_INSURANCE_PLAN_DETAIL]: NextScreen,
      [ROUTE_INSURANCE_PAYMENT_DETAIL]: NextScreen,
      [ROUTE_INSURANCE_ADDITIONAL_BENEFIT]: NextScreen,
      [ROUTE_STD_BOOKING_FORM]: NextScreen,
      ...screens,
    },
  });
  return {
    ...view,
    opened: opens,
    /** What is booked, once the booking form is open. */
    getBooking: () =>
      (opens.at(-1)?.params as BookingFormRouteParams | undefined)?.bookingAccessor.getPayload(),
    /** The bodies that went to an address, by the end of its path. */
    getSent: (end: string) => sent.filter(({ path }) => path.endsWith(end)).map(({ body }) => body),
  };
}
