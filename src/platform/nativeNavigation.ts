import { hostModule } from './hostModules';
import { isUnsafeLink } from './isUnsafeLink';
import { LOGIN_REGISTER_NAVIGATION_ENTRY_POINT } from './loginRegisterNavigationEntryPoint';
import type { QVNScreenNavigation } from './modules/QVNScreenNavigation';
import { openOnce } from './taps/openOnce';

interface PaymentRequest {
  bookingId: string;
  invoiceId: string;
  auth: string;
  /** One of `nativeNavigation.PAYMENT_TYPE`. */
  productType: string;
  payAuth?: string;
}

const screens = () => hostModule('QVNScreenNavigation');

type OpeningCall = Exclude<keyof QVNScreenNavigation, `PAYMENT_${string}`>;

function open<Name extends OpeningCall>(
  name: Name,
  ...given: Parameters<QVNScreenNavigation[Name]>
): unknown {
  const host = screens() as unknown as Record<Name, (...given: unknown[]) => unknown>;
  return openOnce(JSON.stringify([name, ...given]), () => host[name](...given));
}

/**
 * Opens the host's own screens, and ends or rebuilds the native view that holds the current root. A second tap
 * on what opens a screen opens nothing.
 */
export const nativeNavigation = {
  get PAYMENT_TYPE() {
    const { PAYMENT_INSURANCE, PAYMENT_VISA, PAYMENT_WEALTH } = screens();
    return { INSURANCE: PAYMENT_INSURANCE, VISA: PAYMENT_VISA, WEALTH: PAYMENT_WEALTH };
  },

  navigateToPayment({ bookingId, invoiceId, auth, productType, payAuth }: PaymentRequest): void {
    open('navigateToPayment', bookingId, invoiceId, auth, productType, payAuth);
  },

  navigateToTransactionList(): void {
    open('navigateToTxList');
  },

  navigateToHelpContact(): void {
    open('navigateToHelp');
  },

  navigateToLogin(
    page?: string,
    mission?: string,
    entryPoint: string = LOGIN_REGISTER_NAVIGATION_ENTRY_POINT.OTHERS,
  ): unknown {
    return open('navigateToLogin', page, mission, entryPoint);
  },

  navigateToRegister(
    page?: string,
    mission?: string,
    entryPoint: string = LOGIN_REGISTER_NAVIGATION_ENTRY_POINT.OTHERS,
  ): unknown {
    return open('navigateToRegister', page, mission, entryPoint);
  },

  navigateToPromoList(): void {
    open('navigateToPromo');
  },

  navigateToAddCollection(
    bookmarkId: string | number,
    productLabel: string,
    category: string,
  ): void {
    open('navigateToAddCollection', bookmarkId, productLabel, category);
  },

  navigateToExperienceSBF(spec: object): void {
    open('navigateToStdBookingFormExperience', JSON.stringify(spec));
  },

  openInAppBrowser(url: string): void {
    if (!isUnsafeLink(url)) open('openInAppBrowser', url);
  },

  recreate(): void {
    open('recreate');
  },

  finish(): void {
    screens().finish();
  },

  /** The host has no such calls; navigators may ask for them all the same. */
  pop(): void {},
  enablePopGesture(_enabled: boolean): void {},

  navigateToKyc(first?: unknown, second?: unknown, third = false): void {
    open('navigateToKyc', first, second, third);
  },
};
