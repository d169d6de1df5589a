import { hostModule } from './hostModules';
import type { MultiCurrencyValue, SessionContext } from './modules/QVNUserProvider';

const host = () => hostModule('QVNUserProvider');

/** Texts of a script ("zh-Hans") name their language alone everywhere outside the host. */
const withoutScript = (text: string) => text.replace(/-hans/i, '');

const getLocale = () => withoutScript(host().getLocale());
const getLanguage = () => withoutScript(host().getLanguage());
const getCountry = (): string | undefined => getLocale().split('_')[1];

/** A failure takes the form of a failed request's, so that callers handle both alike. */
async function getQvContextAsync(): Promise<SessionContext> {
  try {
    return await host().getQvContextAsync();
  } catch (error) {
    const status = (error as { userInfo?: { status?: string | number } } | null)?.userInfo?.status;
    throw status ? { response: { status: Number(status) } } : {};
  }
}

/** The signed-in user and the user's settings, which the host owns. */
export const UserProviderModule = {
  get USER_AUTH_TYPE() {
    const provider = host();
    return {
      GOOGLE: provider.USER_AUTH_TYPE_GOOGLE,
      EMAIL: provider.USER_AUTH_TYPE_EMAIL,
      FACEBOOK: provider.USER_AUTH_TYPE_FACEBOOK,
      PHONE: provider.USER_AUTH_TYPE_PHONE,
    };
  },
  getQvContextAsync,
  getLocale,
  getLocaleAsync: async () => getLocale(),
  /** The locale as service addresses carry it, such as "en-id". */
  getLocaleAsUrlPath: () => getLocale().toLowerCase().replace('_', '-'),
  getLanguage,
  getLanguageAsync: async () => getLanguage(),
  setCurrency: (currency: string) => host().setCurrency(currency),
  formatMultiCurrencyValue: (value: MultiCurrencyValue) => host().formatMultiCurrencyValue(value),
  formatMultiCurrencyValueWithoutSymbol: (value: MultiCurrencyValue) =>
    host().formatMultiCurrencyValueWithoutSymbol(value),
  getCurrencyName: (currency: string) => host().getCurrencyName(currency),
  getCurrency: () => host().getCurrency(),
  getCurrencyAsync: () => host().getCurrencyAsync(),
  getTimezone: () => host().getTimezone(),
  getLoginState: () => host().getLoginState(),
  getLoginStateAsync: () => host().getLoginStateAsync(),
  getUserProfileIdAsync: () => host().getUserProfileIdAsync(),
  getCountry,
  getCountryAsync: async () => getCountry(),
  getUserSignIn: () => host().getUserSignIn(),
  getProfilePicture: () => host().getProfilePicture(),
};
