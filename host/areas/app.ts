/*
 * Plays the phone application towards the features: its user, device, permissions, photos,
 * reminders and ways to other screens. The factory under `modules` closes over the host's shared
 * `settings`, so a change of them shows at the next call, and `setCurrency` and `relogin` write
 * back to the same object. Calls that would leave the feature do nothing here, and `announcements`
 * words what a user would have seen. Two calls answer through `emit`: a new login and a new
 * collection.
 */
import type { Area } from './Area';

/**
 * `relogin` emits this name and `QVNLoginStateListener` hands it out as `EVENT_KEY`. If the two
 * differed, a listener registered by the key would never hear of a login.
 */
export const LOGIN_EVENT = 'QVN_LOGIN_STATE_CHANGED';

/** What every feature asks of the application: the user, the device, the way to its other screens. */
export const app: Area = {
  modules: ({ settings, events, readAccount, emit }) => {
    // Holds keys such as `PROMO/12` for as long as this set of modules lives. Another call of the
    // factory starts with none.
    const reminders = new Set<string>();
    let passwords = 0;
    return {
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
        // A new `Intl.DisplayNames` at each call follows a change of language: in English, `USD`
        // gives “US Dollar”. A malformed code such as `US` throws a `RangeError` and doesn't reach
        // the fallback.
        getCurrencyName: (currency) =>
          new Intl.DisplayNames([settings.language], { type: 'currency' }).of(currency) ?? currency,
        formatMultiCurrencyValue: (value) =>
          `${value.currencyValue.currency} ${formatAmount(value, settings.language)}`,
        formatMultiCurrencyValueWithoutSymbol: (value) => formatAmount(value, settings.language),
        getTimezone: () => 'Asia/Jakarta',
        getLoginState: () => settings.loggedIn,
        getLoginStateAsync: async () => settings.loggedIn,
        // Rejects for a guest, whereas `getUserSignIn` reads the account without checking the
        // login.
        async getUserProfileIdAsync() {
          if (!settings.loggedIn) throw new Error('Nobody is logged in.');
          return readAccount().profileId;
        },
        async getUserSignIn() {
          const { name, username } = readAccount();
          return { name, username, loginMethod: 'EMAIL' };
        },
        getProfilePicture: async () => '',
      },
      QVNDeeplink: { openURL() {}, openURLTemp() {} },
      QVNDeviceInfo: {
        applicationName: 'Quorvanta',
        applicationVersion: '5.12.0',
        // A getter, because a plain value would be fixed when the modules are built and miss later
        // changes of the settings.
        get bundleID() {
          return settings.bundleId;
        },
        get platformVersion() {
          return settings.apiLevel;
        },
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
        // The sentence for this call stands in `announcements` under module and method, joined by
        // a dot. Whoever renames the method must rename that key too.
        navigateToPayment() {},
        navigateToTxList() {},
        navigateToHelp() {},
        navigateToLogin() {},
        navigateToRegister() {},
        navigateToPromo() {},
        // The answer is an event 800 ms later, not a result, so the feature must be listening by
        // then.
        navigateToAddCollection: () =>
          setTimeout(() => emit('QVN_BOOKMARK_COLLECTION_CREATED', createdCollection), 800),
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
        openPhotoPicker: async (maxPhoto) => pickPhotos(maxPhoto),
        openCamera: async () => pickPhotos(1),
        clean() {},
        cleanSingle() {},
      },
      QVNAuthorization: {
        reauthorize: async () => 'AUTHORIZED',
        // The setting changes before the event goes out, so a listener that asks `getLoginState`
        // at once already gets true.
        async relogin() {
          settings.loggedIn = true;
          emit(LOGIN_EVENT);
          return 'AUTHORIZED';
        },
        // `&&` stops before `++passwords` for every customer but `unlucky-claim`. That one gets
        // `FAILED` for the first password and `AUTHORIZED` from the second on; `reset` doesn't set
        // the count back.
        handleMFA: async () =>
          settings.customer === 'unlucky-claim' && ++passwords === 1 ? 'FAILED' : 'AUTHORIZED',
        reset() {},
      },
      QVNLoginStateListener: { EVENT_KEY: LOGIN_EVENT, addListener() {}, removeListeners() {} },
      QVNFirewall: { getWafHeaders: () => ({ 'x-waf-token': 'waf-51e0' }) },
      QVNPerformanceTracer: { startTrace() {}, stopTrace() {}, cancelTrace() {} },
      QVNTracking: {
        send: (records) => {
          events.push(...records);
        },
      },
      QVNLocalNotificationScheduler: {
        NOTIFICATION_PRODUCT_PREFIX_PROMO: 'PROMO',
        // The time is ignored. The key is added before the callback runs, so `isScheduled` already
        // agrees inside it. Scheduling the same prefix and id twice leaves one reminder, which a
        // single `cancel` removes.
        schedule(prefix, id, _time, _content, _deepLink, callback) {
          reminders.add(`${prefix}/${id}`);
          callback(true);
        },
        cancel(prefix, id) {
          reminders.delete(`${prefix}/${id}`);
        },
        isScheduled: async (prefix, id) => reminders.has(`${prefix}/${id}`),
      },
      RNCNetInfo: {
        getCurrentState: async () => ({ isConnected: settings.isConnected }),
        addListener() {},
        removeListeners() {},
      },
    };
  },
  announcements: {
    'QVNDeeplink.openURL': (url) => `The app opens ${url}`,
    'QVNDeeplink.openURLTemp': (url) => `The app opens ${url}`,
    'LinkingManager.openURL': (url) => `The phone opens ${url}`,
    'QVNAppSettingNavigator.openSettingPage': () => 'The phone opens its settings',
    'QVNScreenNavigation.navigateToPayment': (booking) => `The app asks to pay booking ${booking}`,
    'QVNScreenNavigation.navigateToTxList': () => 'The app opens the transactions',
    'QVNScreenNavigation.navigateToHelp': () => 'The app opens its help',
    'QVNScreenNavigation.navigateToLogin': () => 'The app opens its login',
    'QVNScreenNavigation.navigateToRegister': () => 'The app opens its registration',
    'QVNScreenNavigation.navigateToPromo': () => 'The app opens its promotions',
    'QVNScreenNavigation.navigateToAddCollection': () => 'The app opens a new collection',
    'QVNScreenNavigation.navigateToStdBookingFormExperience': () =>
      'The app opens its booking form',
    'QVNScreenNavigation.navigateToKyc': () => 'The app opens its identity check',
    'QVNScreenNavigation.openInAppBrowser': (url) => `The app’s browser opens ${url}`,
  },
};

/** Three at most. */
const pickPhotos = (count: number) => ({
  type: 'complete',
  data: {
    selectedImage: ['temple.jpg', 'bay.jpg', 'city.jpg'].slice(0, count).map((imageName) => ({
      imageAbsolutePath: `/host/pictures/${imageName}`,
      imageType: 'image/jpeg',
      imageName,
    })),
  },
});

const createdCollection = {
  collectionId: '5013',
  message: 'Your travel plan “Weekend in Ubud” is ready.',
};

function formatAmount(
  value: { currencyValue: { amount: string | number }; numOfDecimalPoint?: string | number },
  language: string,
): string {
  // Tells how many digits of the amount stand behind the point: `1234567` with 2 becomes 12345.67,
  // in English “12,345.67”. Without it the amount is taken as whole.
  const decimals = Number(value.numOfDecimalPoint ?? 0);
  // Zeros at the end are dropped: 12050 with 2 decimals shows as “120.5”.
  return (Number(value.currencyValue.amount) / 10 ** decimals).toLocaleString(language);
}
