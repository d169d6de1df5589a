import { hostModule } from './hostModules';
import { isUnsafeLink } from './isUnsafeLink';
import { LOGIN_REGISTER_NAVIGATION_ENTRY_POINT } from './loginRegisterNavigationEntryPoint';

export interface PaymentRequest {
  bookingId: string;
  invoiceId: string;
  auth: string;
  /** One of `nativeNavigation.PAYMENT_TYPE`. */
  productType: string;
  payAuth: string;
}

const screens = () => hostModule('QVNScreenNavigation');

/** Opens the host's own screens, and ends or rebuilds the native view that holds the current root. */
export const nativeNavigation = {
  get PAYMENT_TYPE() {
    const { PAYMENT_INSURANCE, PAYMENT_VISA, PAYMENT_WEALTH } = screens();
    return { INSURANCE: PAYMENT_INSURANCE, VISA: PAYMENT_VISA, WEALTH: PAYMENT_WEALTH };
  },

  navigateToPayment({ bookingId, invoiceId, auth, productType, payAuth }: PaymentRequest): void {
    screens().navigateToPayment(bookingId, invoiceId, auth, productType, payAuth);
  },

  navigateToTransactionList(): void {
    screens().navigateToTxList();
  },

  navigateToHelpContact(): void {
    screens().navigateToHelp();
  },

  navigateToLogin(
    page?: string,
    mission?: string,
    entryPoint: string = LOGIN_REGISTER_NAVIGATION_ENTRY_POINT.OTHERS,
  ): unknown {
    return screens().navigateToLogin(page, mission, entryPoint);
  },

  navigateToRegister(
    page?: string,
    mission?: string,
    entryPoint: string = LOGIN_REGISTER_NAVIGATION_ENTRY_POINT.OTHERS,
  ): unknown {
    return screens().navigateToRegister(page, mission, entryPoint);
  },

  navigateToPromoList(): void {
    screens().navigateToPromo();
  },

  navigateToAddCollection(
    bookmarkId: string | number,
    productLabel: string,
    category: string,
  ): void {
    screens().navigateToAddCollection(bookmarkId, productLabel, category);
  },

  navigateToExperienceSBF(spec: object): void {
    screens().navigateToStdBookingFormExperience(JSON.stringify(spec));
  },

  openInAppBrowser(url: string): void {
    if (!isUnsafeLink(url)) screens().openInAppBrowser(url);
  },

  recreate(): void {
    screens().recreate();
  },

  finish(): void {
    screens().finish();
  },

  /** The host has no such calls; navigators may ask for them all the same. */
  pop(): void {},
  enablePopGesture(_enabled: boolean): void {},

  navigateToKyc(first?: unknown, second?: unknown, third = false): void {
    screens().navigateToKyc(first, second, third);
  },
};
