import { I18n } from 'i18n-js';
import i18next from 'i18next';
import { findText, setLanguage, type TextParams } from '@/localisation/i18nFacade';
import english from '@/localisation/tables/en';
import indonesian from '@/localisation/tables/id';
import { type Row, ratio } from '../measure';

type Lookup = (key: string, params?: TextParams) => string;

const ROUNDS = 61;
const LOOKUPS_A_ROUND = 20_000;

/** Every text of the screens, with a value for each of its placeholders. */
const texts = Object.entries(english).map(([key, text]): [string, TextParams?] => {
  const names = Array.from(text.matchAll(/{{(\w+)}}/g), ([, name]) => name);
  return names.length ? [key, Object.fromEntries(names.map((name) => [name, 7]))] : [key];
});

const lookingUp = (lookup: Lookup) => () => {
  const start = performance.now();
  let length = 0;
  for (let count = 0; count < LOOKUPS_A_ROUND; count++) {
    const [key, params] = texts[count % texts.length];
    length += lookup(key, params).length;
  }
  if (length < LOOKUPS_A_ROUND) throw new Error('Some texts were not found.');
  return performance.now() - start;
};

/** How many times as long other libraries take for the same texts. */
export default async function compareTextLookup(): Promise<Row[]> {
  setLanguage('id');

  const i18n = new I18n({ en: english, id: indonesian });
  i18n.locale = 'id';
  i18n.enableFallback = true;

  await i18next.init({
    lng: 'id',
    fallbackLng: 'en',
    keySeparator: false,
    nsSeparator: false,
    interpolation: { escapeValue: false },
    resources: { en: { translation: english }, id: { translation: indonesian } },
  });

  const ours = lookingUp(findText);
  const rivals: Record<string, Lookup> = {
    'i18n-js': (key, params) => i18n.t(key, params),
    i18next: (key, params) => i18next.t(key, params),
  };
  const rows: Row[] = [];
  for (const [rival, lookup] of Object.entries(rivals)) {
    rows.push({
      what: `a text lookup with ${rival} takes`,
      times: await ratio(ours, lookingUp(lookup), ROUNDS),
      compared: 'as long as ours',
      atLeast: 5,
    });
  }
  return rows;
}
