import type { HostModules, TrackingRecord } from '@/platform/hostModules';
import { features } from './features';
import { createVoiceService, type VoiceService } from './voiceService';

/** What a phone's host would know of its user and its device. */
export interface HostSettings {
  os: 'android' | 'ios' | 'web';
  language: string;
  locale: string;
  currency: string;
  loggedIn: boolean;
  bundleId: string;
  /** How the customer answers when asked for the microphone. */
  microphone: 'granted' | 'denied' | 'never_ask_again' | (string & {});
  isConnected: boolean;
}

export interface HostCall {
  module: string;
  method: string;
  args: unknown[];
}

export interface StandInHost {
  settings: HostSettings;
  /** The host's native modules, by their name in the registry. */
  modules: HostModules;
  /** Every call that the system made to a native module, in order. */
  calls: HostCall[];
  /** Every tracking record, in order. */
  events: TrackingRecord[];
  voice: VoiceService;
  /** Called after each call has been noted, so that a page can act as a phone would. */
  onCall?: (call: HostCall) => void;
}

export const defaultSettings: HostSettings = {
  os: 'android',
  language: 'en',
  locale: 'en_ID',
  currency: 'IDR',
  loggedIn: true,
  bundleId: 'com.quorvanta.app.debug',
  microphone: 'granted',
  isConnected: true,
};

/**
 * Stands in for the phone application: answers every native module as a phone would and remembers the
 * calls. Settings may change at any time; the modules read them anew at each call.
 */
export function createStandInHost(overrides: Partial<HostSettings> = {}): StandInHost {
  const settings = { ...defaultSettings, ...overrides };
  const voice = createVoiceService();
  const host: StandInHost = {
    settings,
    calls: [],
    events: [],
    voice,
    modules: {} as HostModules,
  };
  const reminders = new Set<string>();

  const modules: HostModules = {
    QVNUserProvider: {
      USER_AUTH_TYPE_GOOGLE: 'GOOGLE',
      USER_AUTH_TYPE_EMAIL: 'EMAIL',
      USER_AUTH_TYPE_FACEBOOK: 'FACEBOOK',
      USER_AUTH_TYPE_PHONE: 'PHONE',
      getLocale: () => settings.locale,
      getLanguage: () => settings.language,
      getQvContextAsync: async () => ({ qvLifetime: 'lifetime-7f3a', qvSession: 'session-19c2' }),
      getCurrency: () => settings.currency,
      getCurrencyAsync: async () => settings.currency,
      setCurrency: (currency) => {
        settings.currency = currency;
      },
      getCurrencyName: (currency) =>
        new Intl.DisplayNames([settings.language], { type: 'currency' }).of(currency) ?? currency,
      formatMultiCurrencyValue: (value) =>
        `${value.currencyValue.currency} ${formatAmount(value, settings.language)}`,
      formatMultiCurrencyValueWithoutSymbol: (value) => formatAmount(value, settings.language),
      getTimezone: () => 'Asia/Jakarta',
      getLoginState: () => settings.loggedIn,
      getLoginStateAsync: async () => settings.loggedIn,
      async getUserProfileIdAsync() {
        if (!settings.loggedIn) throw new Error('Nobody is logged in.');
        return '48210377';
      },
      getUserSignIn: async () => ({
        name: 'Ayu Lestari',
        username: 'ayu.lestari@example.com',
        loginMethod: 'EMAIL',
      }),
      getProfilePicture: async () => '',
    },
    QVNDeeplink: { openURL() {}, openURLTemp() {} },
    QVNDeviceInfo: {
      applicationName: 'Quorvanta',
      applicationVersion: '5.12.0',
      get bundleID() {
        return settings.bundleId;
      },
      platformVersion: 34,
      timezone: 'Asia/Jakarta',
      get platform() {
        return settings.os;
      },
      deviceId: 'b0c1f2a4-33d7-4f9e-9b52-6b0f6f1f9a10',
      notificationEnabled: true,
      location: { latitude: -6.2088, longitude: 106.8456 },
    },
    QVNScreenNavigation: {
      PAYMENT_INSURANCE: 'insurance',
      PAYMENT_VISA: 'visa',
      PAYMENT_WEALTH: 'wealth',
      navigateToPayment() {},
      navigateToTxList() {},
      navigateToHelp() {},
      navigateToLogin() {},
      navigateToRegister() {},
      navigateToPromo() {},
      navigateToAddCollection() {},
      navigateToStdBookingFormExperience() {},
      navigateToKyc() {},
      openInAppBrowser() {},
      recreate() {},
      finish() {},
    },
    PermissionsIOS: {
      request: async (kind) => (kind === 'MICROPHONE' ? settings.microphone : 'granted'),
    },
    QVNAppSettingNavigator: { openSettingPage() {} },
    QVNPhotoPicker: {
      PROMISE_RESULT_COMPLETE_TYPE: 'complete',
      PROMISE_RESULT_CANCEL_TYPE: 'cancel',
      openPhotoPicker: async () => pickedPhoto,
      openCamera: async () => pickedPhoto,
      clean() {},
      cleanSingle() {},
    },
    QVNAuthorization: {
      reauthorize: async () => 'AUTHORIZED',
      relogin: async () => 'AUTHORIZED',
      handleMFA: async () => 'AUTHORIZED',
      reset() {},
    },
    QVNFirewall: { getWafHeaders: () => ({ 'x-waf-token': 'waf-51e0' }) },
    QVNPerformanceTracer: { startTrace() {}, stopTrace() {} },
    QVNTracking: {
      send: (records) => {
        host.events.push(...records);
      },
    },
    QVNLocalNotificationScheduler: {
      NOTIFICATION_PRODUCT_PREFIX_PROMO: 'PROMO',
      schedule(prefix, id, _time, _content, _deepLink, callback) {
        reminders.add(`${prefix}/${id}`);
        callback(true);
      },
      cancel(prefix, id) {
        reminders.delete(`${prefix}/${id}`);
      },
      isScheduled: async (prefix, id) => reminders.has(`${prefix}/${id}`),
    },
    VintrelEventNotifier: { onNotify() {}, onPreEvent: async () => undefined, onPostEvent() {} },
    QVNFeatureControl: { getFeature: async (name) => features[name] ?? null },
    ...voice.modules,
    RNCNetInfo: { getCurrentState: async () => ({ isConnected: settings.isConnected }) },
  };

  for (const [name, module] of Object.entries(modules)) {
    Object.assign(host.modules, { [name]: notingCalls(host, name, module) });
  }
  return host;
}

const pickedPhoto = {
  type: 'complete',
  data: {
    selectedImage: [
      {
        imageAbsolutePath: 'file:///photos/boarding-pass.jpg',
        imageType: 'image/jpeg',
        imageName: 'boarding-pass.jpg',
      },
    ],
  },
};

function formatAmount(
  value: { currencyValue: { amount: string | number }; numOfDecimalPoint?: string | number },
  language: string,
): string {
  const decimals = Number(value.numOfDecimalPoint ?? 0);
  return (Number(value.currencyValue.amount) / 10 ** decimals).toLocaleString(language);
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
