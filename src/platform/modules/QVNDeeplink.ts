export interface QVNDeeplink {
  /** The second argument is understood on Android only. */
  openURL(url: string, clearTop?: boolean): void;
  openURLTemp(url: string): void;
}
