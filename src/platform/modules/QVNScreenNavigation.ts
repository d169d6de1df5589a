export interface QVNScreenNavigation {
  readonly PAYMENT_INSURANCE: string;
  readonly PAYMENT_VISA: string;
  readonly PAYMENT_WEALTH: string;
  navigateToPayment(
    bookingId: string,
    invoiceId: string,
    auth: string,
    productType: string,
    payAuth?: string,
  ): void;
  navigateToTxList(): void;
  navigateToHelp(): void;
  navigateToLogin(
    page: string | undefined,
    mission: string | undefined,
    entryPoint: string,
  ): unknown;
  navigateToRegister(
    page: string | undefined,
    mission: string | undefined,
    entryPoint: string,
  ): unknown;
  navigateToPromo(): void;
  navigateToAddCollection(
    bookmarkId: string | number,
    productLabel: string,
    category: string,
  ): void;
  navigateToStdBookingFormExperience(spec: string): void;
  navigateToKyc(first: unknown, second: unknown, third: boolean): void;
  openInAppBrowser(url: string): void;
  recreate(): void;
  finish(): void;
}
