import { GLOBAL_COUNTRY_LANG, LABEL_COUNTRY_MAPPING } from './cxConstants';

/** Which ways of contact work now; without a record none does. */
interface ChannelFlags {
  enableCallAction?: boolean | null;
  enableChatAction?: boolean | null;
  enableEmailAction?: boolean | null;
}

/** A call-centre number. Its keyword names the number's country and, in third place, its language. */
export interface PhoneNumberEntry {
  keyword?: string | null;
}

export interface PhoneNumberGroup<Entry extends PhoneNumberEntry = PhoneNumberEntry> {
  label: string;
  language: string | undefined;
  phoneNumberList: Entry[];
}

/** Whether a text of the backend is this word, in any letter case. */
const isWord = (text: unknown, word: string): boolean =>
  typeof text === 'string' && text.toLowerCase() === word;

export const toBoolean = (text: unknown): boolean => isWord(text, 'true');

export const isStatusOffline = (metadata: { status?: unknown } | null | undefined): boolean =>
  isWord(metadata?.status, 'offline');

export const getLangFromKeyword = (keyword: string | null | undefined): string | undefined =>
  keyword?.split('_')[2]?.toLowerCase();

const labels: Record<string, string> = LABEL_COUNTRY_MAPPING;

const labelOf = (language = GLOBAL_COUNTRY_LANG) =>
  Object.hasOwn(labels, language) ? labels[language] : labels[GLOBAL_COUNTRY_LANG];

/** Sorts the numbers by where they are meant for; one for both places is in both lists. */
export function separatePhoneNumberByCountry<Entry extends PhoneNumberEntry>(
  entries: Entry[],
  userLanguage: string,
): [
  local: Entry[],
  international: Entry[],
  languages: (string | undefined)[],
  groups: PhoneNumberGroup<Entry>[],
] {
  const own = userLanguage.toLowerCase();
  const local: Entry[] = [];
  const english: Entry[] = [];
  const others: Entry[] = [];
  for (const entry of entries) {
    const parts = (entry.keyword ?? '').toLowerCase().split('_');
    const isLocal = parts.includes(own);
    const isEnglish = own !== GLOBAL_COUNTRY_LANG && parts.includes(GLOBAL_COUNTRY_LANG);
    if (isLocal) local.push(entry);
    if (isEnglish) english.push(entry);
    if (!isLocal && !isEnglish) others.push(entry);
  }

  const languages = [...new Set(entries.map(({ keyword }) => getLangFromKeyword(keyword)))];
  const groups = languages.map((language) => ({
    label: labelOf(language),
    language,
    phoneNumberList: entries.filter(({ keyword }) => getLangFromKeyword(keyword) === language),
  }));
  return [local, [...english, ...others], languages, groups];
}

export const mappingMaintenanceCopy = (flags: ChannelFlags | null | undefined): string =>
  (flags?.enableCallAction ? '' : '_call') +
  (flags?.enableChatAction ? '' : '_chat') +
  (flags?.enableEmailAction ? '' : '_email');

/** The key of a maintenance text that names just the closed channels. */
export const generateKeyCopy = (
  base: 'title' | 'description',
  flags: ChannelFlags | null | undefined,
  isPriorityUser = false,
): string => base + mappingMaintenanceCopy(flags) + (isPriorityUser ? '_priority' : '');

export function generateCardFooterKey(flags: ChannelFlags | null | undefined): string {
  const closed =
    (flags?.enableCallAction ? '' : '_Call') + (flags?.enableChatAction ? '' : '_Chat');
  return `BookingCard${closed}${closed ? '_Maintenance' : '_Non_Maintenance'}`;
}
