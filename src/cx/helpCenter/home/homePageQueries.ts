import { queryOptions } from '@tanstack/react-query';
import type { TransactionListItem } from '@/cx/helpcenter-kit/TransactionList';
import {
  actionFetchDefaultFaq,
  actionFetchLastTransaction,
  actionFetchProductData,
  getReadable,
} from '@/cx/shared/helpCenterProductActions';
import { getText } from '@/localisation/i18nFacade';
import { demandContent } from '@/shared/queries/noContent';

const TRANSACTION_LIMIT = 20;

/** What the help center knows of a kind of booking. */
export interface ProductDataEntry {
  productSlug?: string;
  icon?: string;
}

export type ProductDataByType = Partial<Record<string, ProductDataEntry>>;

export interface CustomerBooking {
  /** In upper case, such as "FLIGHT". */
  bookingType: string;
  bookingTitle?: string;
  /** Missing for a booking that is still being made. */
  bookingId?: string;
  transactionStateLabel?: string;
  transactionState: string;
  icon?: string;
}

/** A booking as its card shows it, and what its articles are found by. */
export interface HomePageTransaction extends TransactionListItem {
  bookingId?: string;
  productType: string;
  transactionStatus: string;
}

type Locale = [lang: string | null, country: string | null];

export const faqListQuery = (...locale: Locale) =>
  queryOptions({
    queryKey: ['helpCenter', 'faqList', ...locale],
    async queryFn() {
      const { data } = await actionFetchDefaultFaq(...locale);
      return getReadable(demandContent(data).articles);
    },
  });

export const productDataQuery = (...locale: Locale) =>
  queryOptions({
    queryKey: ['helpCenter', 'productData', ...locale],
    async queryFn() {
      const { data } = await actionFetchProductData<{ result?: ProductDataByType }>();
      return demandContent(data).result ?? {};
    },
  });

export const lastTransactionsQuery = (...locale: Locale) =>
  queryOptions({
    queryKey: ['helpCenter', 'lastTransactions', ...locale],
    async queryFn({ client }) {
      // The page asks for the products too, so this waits for the same answer.
      const products = await client.ensureQueryData(productDataQuery(...locale));
      const { data } = await actionFetchLastTransaction<CustomerBooking>(TRANSACTION_LIMIT);
      return (demandContent(data).bookings ?? []).map((booking) =>
        toTransaction(booking, products),
      );
    },
  });

const toTransaction = (
  {
    bookingType,
    bookingTitle = '',
    bookingId,
    transactionStateLabel,
    transactionState,
    icon,
  }: CustomerBooking,
  products: ProductDataByType,
): HomePageTransaction => ({
  icon: { uri: icon || products[bookingType]?.icon },
  title: shorten(bookingTitle),
  subtitle: bookingId && `${getText('cx_helpcenter_transaction_booking_id')} ${bookingId}`,
  bookingId,
  status: transactionStateLabel,
  productType: bookingType,
  transactionStatus: transactionState,
});

/** Ten words, each with the blanks behind it, and the rest. */
const TOO_LONG = /^(\s*(?:\S+\s+){10}).*$/s;

const shorten = (title: string) => title.replace(TOO_LONG, '$1…');
