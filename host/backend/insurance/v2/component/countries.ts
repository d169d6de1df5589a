/*
 * Lists countries as value and label pairs, in the order of the names table, whatever id was asked
 * for.
 */
import { sample } from '@host/sample';

interface Countries {
  data: { id?: string };
  answer: { countries: { value: string; label: string }[] };
}

const names = {
  ID: 'Indonesia',
  JP: 'Japan',
  MY: 'Malaysia',
  SG: 'Singapore',
  KR: 'South Korea',
  TH: 'Thailand',
  VN: 'Vietnam',
};

export default sample<Countries>(() => ({
  countries: Object.entries(names).map(([value, label]) => ({ value, label })),
}));
