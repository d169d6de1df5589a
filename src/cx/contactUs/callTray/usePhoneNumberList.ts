/*
 * Arranges the phone numbers of the call tray into those of the customer's country, those for
 * everyone and, for the global country, groups named after countries. With exactly one section,
 * its numbers are split by the country in their keyword; otherwise whole sections are told apart
 * by their language. The results are memoised on the identity of the sections passed in, so a new
 * array on each render would redo the work.
 */
import { useMemo } from 'react';
import type { PhoneNumberSectionData } from '@/cx/contactUs/callTrayRecords';
import type { PhoneNumberData } from '@/cx/contactUs/data/contactUsData';
import type { PhoneTrayCRText } from '@/cx/contactUs/landing/useLandingTexts';
import { GLOBAL_COUNTRY_LANG } from '@/cx/shared/cxConstants';

interface PhoneNumberListOptions {
  isGlobalCountry: boolean;
  formattedPhoneNumberList: PhoneNumberSectionData[];
  currentCountryLoweredCase: string;
  phoneTrayCRText?: PhoneTrayCRText;
}

const GLOBAL_LABEL = 'Global';
const GLOBAL_COUNTRIES = [GLOBAL_LABEL, 'United States'];

/** A description such as "Hong Kong Call Center" begins with the number's country. */
function getCountryName(description = ''): string {
  const words = description.split(' ');
  const end = words.indexOf('Call');
  // In "Hong Kong Call Center", "Call" is at index 2, so the first two words remain. Without
  // "Call", indexOf gives -1, and slicing to -1 would keep all but the last word; the maximum with
  // 0 gives an empty name instead.
  return words.slice(0, Math.max(0, end)).join(' ');
}

function groupByCountry(numbers: PhoneNumberData[]): PhoneNumberSectionData[] {
  // A Map keeps its insertion order, so seeding it puts the global group first, even when no
  // number falls into it.
  const groups = new Map<string, PhoneNumberData[]>([[GLOBAL_LABEL, []]]);
  for (const number of numbers) {
    const name = getCountryName(number.description);
    // "United States Call Center" therefore lands under "Global", while a description that names
    // no country goes to a group with an empty label.
    const label = GLOBAL_COUNTRIES.includes(name) ? GLOBAL_LABEL : name;
    groups.set(label, [...(groups.get(label) ?? []), number]);
  }
  const [global, ...countries] = groups;
  // The labels are keys of a map and so differ from each other, which is why the comparison needs
  // no case for equal ones.
  countries.sort(([a], [b]) => (a < b ? -1 : 1));
  return [global, ...countries].map(([label, phoneNumberList]) => ({
    lang: GLOBAL_COUNTRY_LANG,
    label,
    phoneNumberList,
  }));
}

/** Sorts the numbers into those of the customer's country and those for everyone. */
export function usePhoneNumberList({
  isGlobalCountry,
  formattedPhoneNumberList: sections,
  currentCountryLoweredCase: country,
  phoneTrayCRText,
}: PhoneNumberListOptions) {
  const isSingleLangCountry = sections.length === 1;

  const [currentCountryPhoneNumber, globalCountryPhoneNumber] = useMemo(() => {
    if (!isSingleLangCountry) {
      const isGlobal = ({ lang }: PhoneNumberSectionData) => lang === GLOBAL_COUNTRY_LANG;
      return [sections.filter((section) => !isGlobal(section)), sections.filter(isGlobal)];
    }
    const [{ phoneNumberList }] = sections;
    // The underscores on both sides make the country match as a whole part: for "id", the keyword
    // "CC_ID_1" is local, but "CC_IDX_1" isn't.
    const isLocal = ({ keyword = '' }: PhoneNumberData) =>
      keyword.toLowerCase().includes(`_${country}_`);
    const local: PhoneNumberSectionData = {
      lang: country,
      label: phoneTrayCRText?.localPhoneNumberTitle,
      phoneNumberList: phoneNumberList.filter(isLocal),
    };
    const international: PhoneNumberSectionData = {
      lang: GLOBAL_COUNTRY_LANG,
      label: phoneTrayCRText?.internationalPhoneNumberTitle,
      phoneNumberList: phoneNumberList.filter((number) => !isLocal(number)),
    };
    // Each section is wrapped in an array to give the same shape as the branch for several
    // sections.
    return [[local], [international]];
  }, [isSingleLangCountry, sections, country, phoneTrayCRText]);

  // Only the first section is grouped; without one, the global group still comes out, with no
  // numbers.
  const globalSeparatedPhoneNumberByCountry = useMemo(
    () => (isGlobalCountry ? groupByCountry(sections[0]?.phoneNumberList ?? []) : []),
    [isGlobalCountry, sections],
  );

  return {
    isSingleLangCountry,
    currentCountryPhoneNumber,
    globalCountryPhoneNumber,
    globalSeparatedPhoneNumberByCountry,
  };
}
