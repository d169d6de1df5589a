import { useQuery } from '@tanstack/react-query';
import { getContactUsData } from '@/cx/contactUs/chatEntry/chatEntryActions';
import type { ContactUsTransaction, ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { demandContent } from '@/shared/queries/noContent';

/** What a customer can choose before a chat. */
export interface ChatEntryProductData {
  productList?: ProductCategory[];
  bookingData: ContactUsTransaction[];
  chatEnabled: boolean;
}

const initialData: ChatEntryProductData = { productList: [], bookingData: [], chatEnabled: false };

export const productDataKey = ['contactUs', 'chatEntryPoint', 'product'];

export const useProductData = () =>
  useQuery({
    queryKey: productDataKey,
    initialData,
    // Whether agents can be reached changes by the minute.
    staleTime: 0,
    async queryFn(): Promise<ChatEntryProductData> {
      const { productCategoryList, transactionDetail, contentFeatureControl } = demandContent(
        (await getContactUsData()).data,
      );
      return {
        // An entry without a name or booking data shows nothing that a chat could be about.
        productList: productCategoryList?.filter((product) => product?.productCategoryName),
        bookingData: transactionDetail?.filter((entry) => entry?.bookingData) ?? [],
        chatEnabled: Boolean(contentFeatureControl?.channelMaintenance?.enableChatAction),
      };
    },
  });
