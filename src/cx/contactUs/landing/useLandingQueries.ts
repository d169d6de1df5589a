import { useQuery } from '@tanstack/react-query';
import {
  actionFetchContactUsData,
  actionFetchContentResource,
  type ContactUsDataRequest,
} from '@/cx/contactUs/data/contactUsActions';
import type { ContactUsTransaction } from '@/cx/contactUs/data/contactUsData';
import { useBookingRefundableItemsData } from '@/cx/contactUs/data/useBookingRefundableItemsData';
import { useBookingRefundProgressData } from '@/cx/contactUs/data/useBookingRefundProgressData';
import { useUserIndicatorData } from '@/cx/contactUs/data/useUserIndicatorData';
import { actionFetchDefaultFaq, getReadable } from '@/cx/shared/helpCenterProductActions';
import { actionFetchPhoneNumberResource } from '@/cx/shared/phoneNumberResource';
import { UserProviderModule } from '@/platform/UserProviderModule';

interface LandingQueryOptions {
  isLoggedIn: boolean;
  lang: string | null;
  country: string | null;
  request: ContactUsDataRequest;
}

const NO_TRANSACTIONS: ContactUsTransaction[] = [];

/** An entry without booking data shows nothing that the customer could ask about. */
const getBookings = (transactions?: ContactUsTransaction[] | null) =>
  transactions?.filter((transaction) => transaction?.bookingData) ?? NO_TRANSACTIONS;

/** Everything that the contact-us page asks for, while a customer is logged in. */
export function useLandingQueries({ isLoggedIn, lang, country, request }: LandingQueryOptions) {
  const login = String(isLoggedIn);
  const options = { enabled: isLoggedIn, retry: 0 };

  const contactUs = useQuery({
    ...options,
    queryKey: ['contactUs', 'getContactUsData', login],
    queryFn: async () => {
      const data = await actionFetchContactUsData(request);
      return { ...data, transactionDetail: getBookings(data.transactionDetail) };
    },
    staleTime: 0,
    gcTime: 0,
  });
  const userSignIn = useQuery({
    enabled: isLoggedIn,
    queryKey: ['userSignIn', login],
    queryFn: async () => (await UserProviderModule.getUserSignIn()) ?? null,
    gcTime: 0,
  });
  const contentResource = useQuery({
    ...options,
    queryKey: ['contentResource', login, lang],
    queryFn: actionFetchContentResource,
    gcTime: 0,
  });
  const phoneNumberResource = useQuery({
    ...options,
    queryKey: ['hcnResource', login, lang],
    queryFn: async () => (await actionFetchPhoneNumberResource()).data?.results ?? null,
  });
  const defaultFaq = useQuery({
    ...options,
    queryKey: ['defaultFAQ', login, lang],
    queryFn: async () => getReadable((await actionFetchDefaultFaq(lang, country)).data?.articles),
  });

  const listTransaction = contactUs.data?.transactionDetail ?? NO_TRANSACTIONS;
  const refunds = {
    transactionList: listTransaction,
    bookingsUpdatedAt: contactUs.dataUpdatedAt,
    enabled: contactUs.isSuccess,
  };
  return {
    contactUs,
    userSignIn,
    contentResource,
    phoneNumberResource,
    defaultFaq,
    indicator: useUserIndicatorData({ enabled: isLoggedIn }),
    listTransaction,
    refundableItems: useBookingRefundableItemsData(refunds),
    refundProgress: useBookingRefundProgressData(refunds),
  };
}
