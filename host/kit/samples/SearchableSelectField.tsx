/*
 * Shows a select field that is handed a function to load its options, once with an alert and once
 * with a first request that fails. Both samples use one component, which keeps the chosen bank,
 * the loaded names and whether a request was made before.
 */
import { useState } from 'react';
import { OptionRow } from '@/form-kit/inputs/OptionRow';
import { SearchableSelectField } from '@/form-kit/inputs/SearchableSelectField';
import { getText } from '@/localisation/i18nFacade';
import { FormSample } from '../FormSample';
import { sampleTexts } from '../sampleTexts';

const banks = [
  'Bank Central Asia',
  'Bank Mandiri',
  'Bank Negara Indonesia',
  'CIMB Niaga',
  'Permata',
];

interface BankFieldProps {
  /** How the first request ends. */
  hasFailed?: boolean;
  hasAlert?: boolean;
}

function BankField({ hasFailed = false, hasAlert = false }: BankFieldProps) {
  const { paragraph, title } = sampleTexts();
  // Undefined until a bank is chosen; inputProps turns that into '' so that the input gets a
  // string.
  const [bank, setBank] = useState<string>();
  const [data, setData] = useState<string[]>([]);
  const [isFirst, setIsFirst] = useState(true);
  const fetchData = async () => {
    await new Promise((resolve) => setTimeout(resolve, 800));
    setIsFirst(false);
    // `isFirst` is the value captured by the render that made this function, so it still reads
    // true just after setIsFirst(false). The first call throws and leaves `data` empty; a call
    // from a later render sees false and fills the list.
    if (hasFailed && isFirst) throw new Error('The bank list is away.');
    setData(banks);
  };
  return (
    <SearchableSelectField
      label={getText('ins_claim_select_payment_bank_name')}
      onChange={setBank}
      alertInfo={hasAlert ? { alertType: 'WARNING', title, description: paragraph } : undefined}
      inputProps={{ value: bank ?? '' }}
      inputHeaderProps={{
        data,
        fetchData,
        renderItem: (name) => <OptionRow label={name} isChosen={name === bank} />,
      }}
    />
  );
}

export default function SearchableSelectFieldSamples() {
  return (
    <>
      <FormSample label="loads its options, with a box of text above them">
        <BankField hasAlert />
      </FormSample>
      <FormSample label="fails at first">
        <BankField hasFailed />
      </FormSample>
    </>
  );
}
