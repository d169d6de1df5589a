import type { HostModules } from '@/platform/hostModules';
import type { TrackingRecord } from '@/platform/modules/QVNTracking';
import { type Account, accountAt } from './accounts';
import { areas, gather } from './areas/index';
import { createVoiceService, type VoiceService } from './voiceService';

/** What a phone's host would know of its user and its device. */
export interface HostSettings {
  os: 'android' | 'ios' | 'web';
  /** The API level of an Android phone. */
  apiLevel: string;
  language: string;
  locale: string;
  currency: string;
  loggedIn: boolean;
  bundleId: string;
  /** How the customer answers when asked for the microphone. */
  microphone: 'granted' | 'denied' | 'never_ask_again' | (string & {});
  isConnected: boolean;
  /** Whose life the backend tells of. Some have remote settings of their own. */
  customer: string;
}

export interface HostCall {
  module: string;
  method: string;
  args: unknown[];
}

export type EmitEvent = (name: string, body?: unknown) => void;

export interface StandInHost {
  settings: HostSettings;
  /** The host's native modules, by their name in the registry. */
  modules: HostModules;
  /** Every call that the system made to a native module, in order. */
  calls: HostCall[];
  /** Every tracking record, in order. */
  events: TrackingRecord[];
  voice: VoiceService;
  /** Whose account it is, whether logged in or not. */
  readAccount(): Account;
  /** Sends a device event to the screens. */
  emit: EmitEvent;
  /** Called after each call has been noted, so that a page can act as a phone would. */
  onCall?: (call: HostCall) => void;
}

export const defaultSettings: HostSettings = {
  os: 'android',
  apiLevel: '34',
  language: 'en',
  locale: 'en_ID',
  currency: 'IDR',
  loggedIn: true,
  bundleId: 'com.quorvanta.app.debug',
  microphone: 'granted',
  isConnected: true,
  customer: '',
};

/**
 * Stands in for the phone application: answers every native module as a phone would and remembers the
 * calls. Settings may change at any time; the modules read them anew at each call.
 */
export function createStandInHost(
  overrides: Partial<HostSettings> = {},
  emit: EmitEvent = () => {},
): StandInHost {
  const settings = { ...defaultSettings, ...overrides };
  const voice = createVoiceService(emit);
  const customers = Object.keys(gather('customers'));
  const host: StandInHost = {
    settings,
    calls: [],
    events: [],
    voice,
    readAccount: () => accountAt(Math.max(customers.indexOf(settings.customer), 0)),
    emit,
    modules: {} as HostModules,
  };
  const modules: HostModules = Object.assign({}, ...areas.map((area) => area.modules?.(host)));
  const features = gather('features');
  const customerFeatures = gather('customerFeatures');
  modules.QVNFeatureControl = {
    getFeature: async (name) =>
      customerFeatures[settings.customer]?.[name] ?? features[name] ?? null,
  };

  for (const [name, module] of Object.entries(modules)) {
    Object.assign(host.modules, { [name]: notingCalls(host, name, module) });
  }
  return host;
}

/** The same module, whose functions note each call before they answer it. */
export function notingCalls<Module extends object>(
  host: StandInHost,
  name: string,
  module: Module,
): Module {
  const members = Object.getOwnPropertyDescriptors(module);
  for (const [method, member] of Object.entries(members)) {
    const answer = member.value;
    if (typeof answer !== 'function') continue;
    member.value = (...args: unknown[]) => {
      const call = { module: name, method, args };
      host.calls.push(call);
      host.onCall?.(call);
      return answer(...args);
    };
  }
  return Object.defineProperties({}, members) as Module;
}
