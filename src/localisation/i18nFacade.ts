import { helpCenterTextOverrides } from './helpCenterTextOverrides';
import { DEF_LANGUAGE } from './missionConstants';
import type { TranslationTable } from './TranslationTable';
import english from './tables/en';

/** Every key that the tables hold. */
export type TextKey = keyof typeof english | keyof typeof helpCenterTextOverrides;

export type TextParams = Record<string, string | number | null | undefined>;

const defaultTable: TranslationTable = { ...helpCenterTextOverrides, ...english };

/** Read when a language is first chosen, so that a start pays for one language and not for eight. */
const tables: Record<string, () => TranslationTable> = {
  [DEF_LANGUAGE]: () => defaultTable,
  id: () => require('./tables/id').default,
  ms: () => require('./tables/ms').default,
  th: () => require('./tables/th').default,
  vi: () => require('./tables/vi').default,
  ja: () => require('./tables/ja').default,
  ko: () => require('./tables/ko').default,
  zh: () => require('./tables/zh').default,
};

let currentLanguage: string = DEF_LANGUAGE;
let currentTable = defaultTable;

/** A code with a region or a script ("zh-TW") reads the table of its language. */
function tableOf(code: string): TranslationTable {
  const language = Object.hasOwn(tables, code) ? code : code.split(/[-_]/, 1)[0];
  return Object.hasOwn(tables, language) ? tables[language]() : defaultTable;
}

export function getLanguage(): string {
  return currentLanguage;
}

export function setLanguage(code: string): void {
  if (code === currentLanguage) return;
  currentLanguage = code;
  currentTable = tableOf(code);
}

/** The text of a key in the user's language. */
export const getText = (key: TextKey, params?: TextParams): string => findText(key, params);

/**
 * The same for a key that is put together at run time or comes from elsewhere. One without a text gives the key
 * itself.
 */
export function findText(key: string, params?: TextParams): string {
  let text = currentTable[key];
  if (typeof text !== 'string') text = defaultTable[key];
  if (typeof text !== 'string') return key;
  return params ? fillPlaceholders(text, params) : text;
}

function fillPlaceholders(text: string, params: TextParams): string {
  let start = text.indexOf('{{');
  if (start < 0) return text;
  let filled = '';
  let rest = 0;
  while (start >= 0) {
    const end = text.indexOf('}}', start);
    if (end < 0) break;
    filled += text.slice(rest, start) + (params[text.slice(start + 2, end)] ?? '');
    rest = end + 2;
    start = text.indexOf('{{', rest);
  }
  return filled + text.slice(rest);
}

export default { getLanguage, setLanguage, getText };
