import { defaultSettings, type HostSettings } from '../standInHost';

/** What the page's address asks for, as a host would choose it. */
export interface PageRequest {
  /** Without a root the page lists what can be opened. */
  root?: string;
  /** The launch properties of the root. */
  props: Record<string, unknown>;
  settings: HostSettings;
  /** Loads no feature package, so that a feature's root shows its fallback. */
  onlyShared: boolean;
  /** How voice calls go: one of the courses of host/voiceService. */
  call: string;
  /**
   * How the backend behaves: the milliseconds that it takes, a status or "offline" as its answer, and the
   * customer whose life it tells of, a folder of host/backend/customers.
   */
  backend: { delay?: string; fail?: string; customer?: string };
}

export function readAddress(address: URLSearchParams): PageRequest {
  const text = (name: string) => address.get(name) || undefined;
  const os = text('os');
  return {
    root: text('root'),
    props: { deepLink: text('deepLink'), ...JSON.parse(text('props') ?? '{}') },
    settings: {
      ...defaultSettings,
      os: os === 'ios' || os === 'web' ? os : 'android',
      language: text('language') ?? defaultSettings.language,
      locale: text('locale') ?? defaultSettings.locale,
      currency: text('currency') ?? defaultSettings.currency,
      loggedIn: text('loggedIn') !== 'false',
      microphone: text('microphone') ?? defaultSettings.microphone,
      isConnected: text('fail') !== 'offline',
    },
    onlyShared: text('packages') === 'shared',
    call: text('call') ?? 'answered',
    backend: { delay: text('delay'), fail: text('fail'), customer: text('customer') },
  };
}
