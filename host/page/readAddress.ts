import { defaultSettings, type HostSettings } from '../standInHost';
import { type Choices, listChoices } from './choices';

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
  /** How the backend behaves: the milliseconds that it takes, and a status or "offline" as its answer. */
  backend: { delay?: string; fail?: string };
}

export function readAddress(address: URLSearchParams): PageRequest {
  const choices = listChoices(address);
  const chosen = (name: keyof Choices) => address.get(name) || choices[name].options[0][0];
  return {
    root: address.get('root') || undefined,
    props: {
      deepLink: address.get('deepLink') || undefined,
      ...JSON.parse(address.get('props') || '{}'),
    },
    settings: {
      ...defaultSettings,
      os: chosen('os') as HostSettings['os'],
      apiLevel: chosen('apiLevel'),
      language: chosen('language'),
      locale: chosen('locale'),
      currency: chosen('currency'),
      loggedIn: chosen('loggedIn') === 'true',
      microphone: chosen('microphone'),
      isConnected: chosen('fail') !== 'offline',
      customer: chosen('customer'),
    },
    onlyShared: chosen('packages') === 'shared',
    call: chosen('call'),
    backend: { delay: chosen('delay'), fail: chosen('fail') },
  };
}
