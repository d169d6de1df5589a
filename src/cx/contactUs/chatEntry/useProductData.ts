import { useQuery } from '@tanstack/react-query';
import type { ContactUsTransaction, ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { getContactUsData } from './chatEntryActions';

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
    async queryFn(): Promise<ChatEntryProductData> {
      const { data } = await getContactUsData();
      return {
        productList: data?.productCategoryList,
        bookingData: data?.transactionDetail ?? [],
        chatEnabled: Boolean(data?.contentFeatureControl?.channelMaintenance?.enableChatAction),
      };
    },
  });
