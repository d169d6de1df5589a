import type { LangAndPhone, PhoneNumberData } from '@/cx/contactUs/data/contactUsData';

interface CallCenter {
  country: string;
  name: string;
  /** Centres without one answer in English. */
  language?: string;
  phoneNumber: string;
  notes?: string;
}

export const callCenters: CallCenter[] = [
  {
    country: 'id',
    name: 'Indonesia',
    language: 'Bahasa Indonesia',
    phoneNumber: '+62 21 5550 0142',
  },
  {
    country: 'id',
    name: 'Indonesia (QKredova)',
    language: 'Bahasa Indonesia',
    phoneNumber: '+62 21 5550 0177',
  },
  { country: 'my', name: 'Malaysia', language: 'Bahasa Melayu', phoneNumber: '+60 3 5550 0142' },
  { country: 'th', name: 'Thailand', language: 'ภาษาไทย', phoneNumber: '+66 2 555 0142' },
  { country: 'vn', name: 'Vietnam', language: 'Tiếng Việt', phoneNumber: '+84 28 5550 0142' },
  { country: 'jp', name: 'Japan', language: '日本語', phoneNumber: '+81 3 5550 0142' },
  { country: 'kr', name: 'South Korea', language: '한국어', phoneNumber: '+82 2 555 0142' },
  { country: 'cn', name: 'China', language: '中文', phoneNumber: '+86 21 5550 0142' },
  { country: 'sg', name: 'Singapore', phoneNumber: '+65 5550 0142' },
  {
    country: 'au',
    name: 'Australia',
    phoneNumber: '+61 2 5550 0142',
    notes: 'Every day, 08:00 – 22:00',
  },
];

export const flagOf = (country: string) => `/host/pictures/flags/${country}.svg`;

export const keywordOf = ({ country, name, language }: CallCenter) =>
  `phone_number_${language ? '' : 'en_'}${country}${name.includes('QKredova') ? '_kredova' : ''}`;

const describe = (center: CallCenter): PhoneNumberData => ({
  phoneNumber: center.phoneNumber,
  description: center.name,
  keyword: keywordOf(center),
  notes: center.notes,
  phoneIconUrl: flagOf(center.country),
  metadata: { status: 'online' },
});

/** Numbers by language: those of the customer's own country, and in English those of all others. */
export function listLanguages(customerCountry: string): LangAndPhone[] {
  const country = customerCountry.toLowerCase();
  const own = callCenters.filter((center) => center.country === country);
  const others = callCenters.filter((center) => center.country !== country);
  const international = {
    countryCode: 'en',
    label: 'English',
    langIconUrl: flagOf('gb'),
    phoneNumbersData: others.map(describe),
  };
  if (own.length === 0) return [international];
  const [{ language, name }] = own;
  return [
    {
      countryCode: country,
      label: language ?? `English (${name})`,
      langIconUrl: flagOf(country),
      phoneNumbersData: own.map(describe),
    },
    international,
  ];
}
