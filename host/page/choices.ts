/*
 * Describes what the page's address may choose and checks an address against that. The options are
 * built anew from each address, because the country values carry its language and the first
 * currency follows its country. `findMistakes` builds the same list and compares every value with
 * it, so a new choice is checked as soon as it is listed. An empty map means that nothing was
 * found wrong.
 */
import { gather } from '../areas/index';

/** One thing that the page's address chooses, beside what is opened. */
export interface Choice {
  label: string;
  /** The address's values, each with its name. The first one holds where the address says nothing. */
  options: [value: string, name: string][];
  /** What the address may hold beside the options. */
  other?: RegExp;
}

/**
 * English stays first, since the first option is the default and `listChoices` falls back to "en"
 * as well.
 */
const languages = {
  en: 'English',
  id: 'Indonesian',
  ms: 'Malay',
  th: 'Thai',
  vi: 'Vietnamese',
  ja: 'Japanese',
  ko: 'Korean',
  zh: 'Chinese',
};

/**
 * The first entry is the default country, and IDR, the fallback in `listChoices`, is its currency.
 */
const countries: [code: string, name: string, currency: string][] = [
  ['ID', 'Indonesia', 'IDR'],
  ['SG', 'Singapore', 'SGD'],
  ['MY', 'Malaysia', 'MYR'],
  ['TH', 'Thailand', 'THB'],
  ['VN', 'Vietnam', 'VND'],
  ['JP', 'Japan', 'JPY'],
  ['KR', 'South Korea', 'KRW'],
  ['CN', 'China', 'CNY'],
  ['AU', 'Australia', 'AUD'],
];

/** All choices, by their names in the address. Some depend on what the address holds. */
export function listChoices(address: URLSearchParams) {
  const language = address.get('language') || 'en';
  // Only the end of the locale counts: "en_SG" gives SGD. No locale, or one outside the list such
  // as "en_US", gives undefined.
  const ownCurrency = countries.find(([code]) => address.get('locale')?.endsWith(code))?.[2];
  // A set keeps the order of first insertion and drops repeats: "ja_JP" gives JPY, IDR, SGD and so
  // on, with JPY once. That makes the country's own currency the default.
  const currencies = new Set([
    ownCurrency ?? 'IDR',
    ...countries.map(([, , currency]) => currency),
  ]);
  return {
    customer: {
      label: 'Customer',
      options: Object.entries(gather('customers')),
    },
    loggedIn: {
      label: 'Login',
      options: [
        ['true', 'Logged in'],
        ['false', 'Logged out'],
      ],
    },
    language: { label: 'Language', options: Object.entries(languages) },
    locale: {
      label: 'Country',
      options: countries.map(([code, name]) => [`${language}_${code}`, name]),
      other: /^[a-z]{2}_[A-Z]{2}$/,
    },
    currency: {
      label: 'Currency',
      options: Array.from(currencies, (currency) => [currency, currency]),
      other: /^[A-Z]{3}$/,
    },
    os: {
      label: 'System',
      options: [
        ['android', 'Android'],
        ['ios', 'iOS'],
        ['web', 'Web'],
      ],
    },
    apiLevel: {
      label: 'Android’s API level',
      options: [
        ['34', '34'],
        ['35', '35, under the status bar'],
      ],
    },
    fail: {
      label: 'The backend',
      options: [
        ['', 'works'],
        ['500', 'fails with 500'],
        ['503', 'fails with 503'],
        ['404', 'fails with 404'],
        ['offline', 'can’t be reached'],
      ],
      other: /^[45]\d\d$/,
    },
    delay: {
      label: 'Its answers come',
      options: [
        ['', 'at once'],
        ['300', 'after 0.3 s'],
        ['1000', 'after 1 s'],
        ['2000', 'after 2 s'],
        ['5000', 'after 5 s'],
        ['20000', 'too late'],
      ],
      other: /^\d{1,6}$/,
    },
    call: {
      label: 'A voice call',
      options: [
        ['answered', 'is answered'],
        ['waiting', 'waits for an agent'],
        ['reconnecting', 'breaks off for a moment'],
        ['failing', 'breaks off for good'],
        ['ended', 'is ended by the agent'],
        ['refused', 'can’t start'],
        ['unavailable', 'needs a download first'],
      ],
    },
    microphone: {
      label: 'The microphone is',
      options: [
        ['granted', 'allowed'],
        ['denied', 'refused'],
        ['never_ask_again', 'refused for good'],
      ],
    },
    packages: {
      label: 'Features',
      options: [
        ['', 'are loaded'],
        ['shared', 'are missing'],
      ],
    },
  } satisfies Record<string, Choice>;
}

export type Choices = ReturnType<typeof listChoices>;

/** What says which root opens, and how. The rest of an address is kept from one root to the next. */
export const openingNames = ['root', 'deepLink', 'props'];

/** What is wrong with an address: a line for each name whose value can't be read. */
export function findMistakes(address: URLSearchParams): Map<string, string> {
  const choices: Record<string, Choice> = listChoices(address);
  const mistakes = new Map<string, string>();
  for (const [name, value] of address) {
    // An empty value counts as not given.
    if (!value || openingNames.includes(name)) continue;
    // Undefined for a name that isn't a choice. Empty options are dropped because they would leave
    // a gap in the message: `fail` keeps 500, 503, 404 and offline.
    const known = choices[name]?.options.map(([option]) => option).filter(Boolean);
    if (!known) {
      mistakes.set(name, `The address says “${name}”, which this page doesn’t know.`);
    } else if (!known.includes(value) && !choices[name].other?.test(value)) {
      // Reached when neither the options nor the pattern fit: 418 passes for `fail`, 200 ends up
      // here.
      mistakes.set(name, `“${name}” can’t be “${value}”. Try ${known.join(', ')}.`);
    }
  }
  // This is checked apart because the loop skips the opening names; a missing `props` counts as an
  // empty record.
  if (!isRecordText(address.get('props') || '{}')) {
    mistakes.set('props', 'The “props” in the address are no JSON record.');
  }
  return mistakes;
}

function isRecordText(json: string): boolean {
  try {
    // `typeof` would say "object" for null and arrays too, whereas here "[1]" gives "[object
    // Array]" and is turned down.
    return Object.prototype.toString.call(JSON.parse(json)) === '[object Object]';
  } catch {
    return false;
  }
}
