/*
 * Fetches the banks for the claim's country and currency and offers them in a searchable field.
 * The chosen bank is held by the parent: it comes in as `value`, and a new choice goes out through
 * `onChange`.
 */
import { OptionRow } from '@/form-kit/inputs/OptionRow';
import { SearchableSelectField } from '@/form-kit/inputs/SearchableSelectField';
import { fetchBankList } from '@/insurance/claim/claimActions';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { getText } from '@/localisation/i18nFacade';
import type { BankAccountPage, PaymentBank } from './paymentRecords';

interface BankListProps {
  page: BankAccountPage;
  value?: PaymentBank | null;
  onChange?: (bank: PaymentBank) => void;
  error?: string;
}

/** The field for a bank, one of those that take money in the country and the currency of the claim. */
export function BankList({ page, value: chosen, onChange, error }: BankListProps) {
  const { country, currency } = page;
  // Country and currency are part of the key, so each pair has a list of its own. 600_000 ms keeps
  // an unused list for ten minutes.
  const { data, retry } = useQuery(
    ['fetchBank', { country, currency, keyword: '' }],
    useInsuranceRequest(fetchBankList),
    { cacheTime: 600_000 },
  );
  const label = getText('ins_claim_select_payment_bank_name');
  return (
    <SearchableSelectField<PaymentBank>
      label={label}
      error={error}
      onChange={(bank) => {
        // Picking the bank that is already chosen reports no change.
        if (bank.bankId !== chosen?.bankId) onChange?.(bank);
      }}
      inputProps={{ value: chosen?.bankName ?? '' }}
      inputHeaderProps={{
        data: data?.bankList,
        // A failure is thrown on to the field, and a request already under way is joined, not
        // restarted.
        fetchData: () => retry({ throwOnError: true, cancelRefetch: false }),
        filterKeys: ['bankName'],
        keyExtractor: ({ bankId }) => String(bankId),
        searchPlaceholderText: label,
        renderItem: ({ bankId, bankName }) => (
          <OptionRow label={bankName} isChosen={bankId === chosen?.bankId} />
        ),
      }}
    />
  );
}
