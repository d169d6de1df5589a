import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface CommonProps {
  /** What screen readers call the page. */
  title: string;
  /**
   * Whether the page's links may open in it. What may not can be opened elsewhere here, for it is asked
   * once for each link. Phones only: nobody can follow the links in a browser's frame.
   */
  mayLoad?: (address: string) => boolean;
  /** The page could not be loaded. */
  onError?: () => void;
  /** In place of the full-screen views. */
  loading?: ReactNode;
  renderError?: (reload: () => void) => ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface AddressProps extends CommonProps {
  /** Where the page is. Any other than a web address is refused. */
  uri: string;
  /** Shows the page to the customer who is logged in here; only pages of our own web site learn who that is. */
  withSession?: boolean;
  html?: undefined;
  onMessage?: undefined;
  onRenew?: undefined;
}

interface MarkupProps extends CommonProps {
  html: string;
  /** What the markup's scripts say with `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void;
  /** The markup begins to load anew without what was done in it, as when a phone short of memory has ended the page. */
  onRenew?: () => void;
  uri?: undefined;
  withSession?: undefined;
}

export type WebPageProps = AddressProps | MarkupProps;

/**
 * Addresses come from links and answers, and some schemes would run a script or read the phone's files. One without a
 * host ends the application on an iPhone, whose web view takes it for a file's.
 */
export const isWebAddress = (address: string): boolean => /^https?:\/\/[^/?#]/i.test(address);
