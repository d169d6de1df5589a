import { useQuery } from '@tanstack/react-query';
import { actionFetchLastTransaction } from '@/cx/shared/helpCenterProductActions';
import { FeatureControlDataType, useFeatureControl } from '@/cx/shared/useFeatureControl';
import {
  actionFetchCommunicationArticleList,
  type CommunicationArticle,
} from './communicationCenterService';

const MAX_ARTICLES = 10;
const MAX_BOOKINGS = 20;

/** What is read of a booking. */
export interface BookingWithProduct {
  bookingData: { productType: string };
}

interface ComcentDataOptions {
  /** The bookings that the page knows; without them the customer's last ones are asked for. */
  transactionList?: readonly BookingWithProduct[];
}

/** The notices on disrupted flights, for customers who have booked a flight. */
export function useTDMComcentData({ transactionList }: ComcentDataOptions) {
  const flag = useFeatureControl<boolean>({
    featureControlName: 'cc/hcn/contact-us/enable-commcent-banner',
    type: FeatureControlDataType.BOOLEAN,
  });
  // What was cached of the flag would ask for the notices once, and its successor once more.
  const isEnabled = flag.data === true && flag.isFetchedAfterMount;

  return useQuery({
    queryKey: ['cx', 'flight-tdm', 'communication-list', flag.data, transactionList ?? []],
    enabled: isEnabled,
    async queryFn() {
      const products = transactionList
        ? transactionList.map(({ bookingData }) => bookingData.productType)
        : await fetchBookedProducts();
      if (!products.some((product) => product.includes('FLIGHT'))) {
        return { articleList: [] };
      }
      const response = await actionFetchCommunicationArticleList({ sortId: 'lastUpdateAt.desc' });
      const { articleList } = response.data;
      if (!articleList) throw new Error('The answer holds no list of notices');
      return { ...response, articleList: articleList.filter(isComplete).slice(0, MAX_ARTICLES) };
    },
  });
}

async function fetchBookedProducts(): Promise<string[]> {
  const { data } = await actionFetchLastTransaction(MAX_BOOKINGS);
  return data.bookings?.map(({ bookingType }) => bookingType) ?? [];
}

const isComplete = (article: Partial<CommunicationArticle>): article is CommunicationArticle =>
  Boolean(
    article.bannerTitle &&
      article.articleDescription &&
      article.articleTitle &&
      article.lastUpdateAt,
  );
