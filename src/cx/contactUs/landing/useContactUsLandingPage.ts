import { useEffect, useMemo, useRef, useState } from 'react';
import { useIsChatStarting } from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import { TransactionStatus } from '@/cx/contactUs/data/bookingFilterEnums';
import type { ChannelMaintenance, ContactUsTransaction } from '@/cx/contactUs/data/contactUsData';
import type { CardFilter } from '@/cx/contactUs/filter/cardFilter';
import { EVENT_SOURCE, EVENT_TYPE, SECTION_NAME, USER_ACCESS } from '@/cx/shared/cxConstants';
import type { TrackSpec } from '@/cx/shared/trackPage';
import { getText } from '@/localisation/i18nFacade';
import { useLatest } from '@/platform/useLatest';
import type { CompatNavigation } from '@/shared/navigation/types';
import { useQueryCallbacks } from '@/shared/queries/useQueryCallbacks';
import { createLandingHandlers } from './createLandingHandlers';
import { getBacklogAnnouncement } from './getBacklogAnnouncement';
import { useContactUsTracking } from './useContactUsTracking';
import { useLandingQueries } from './useLandingQueries';
import { useLandingStatusBar } from './useLandingStatusBar';
import { useLandingTexts } from './useLandingTexts';

interface ContactUsLandingProps extends TrackSpec {
  navigation: CompatNavigation;
  isLoggedIn: boolean;
  /** The place of the card in view. */
  viewableItem?: number | null;
  setViewableItem: (index: number) => void;
}

const MAX_DEFAULT_ARTICLES = 5;

const NO_FILTER: CardFilter = { transactionStatus: TransactionStatus.ALL, productType: [] };

const EVERYTHING_WORKS: ChannelMaintenance = {
  enableCallAction: true,
  enableChatAction: true,
  enableEmailAction: true,
  enableInternetCallWithNoBID: true,
};

/** Everything that the contact-us page shows and does. */
export function useContactUsLandingPage({
  navigation,
  isLoggedIn,
  lang,
  country,
  currency,
  viewableItem,
  setViewableItem,
}: ContactUsLandingProps) {
  const query = navigation.getParam<Record<string, string | undefined>>('queryString', {});
  const deepLinkURL = navigation.getParam<string | undefined>('deepLinkURL');

  const [isCallTrayOpen, setIsCallTrayOpen] = useState(false);
  const [selectedBookingData, setSelectedBookingData] = useState<ContactUsTransaction | null>(null);
  const [isTrayListScrolled, setIsTrayListScrolled] = useState(false);
  const [cardFilter, setCardFilter] = useState(NO_FILTER);

  const queries = useLandingQueries({
    isLoggedIn,
    lang,
    country,
    request: {
      entryPoint: query.source || null,
      bookingId: query.bookingId || null,
      itineraryId: query.itineraryId || null,
      itineraryType: query.itineraryType || null,
    },
  });
  const { contactUs, userSignIn, contentResource, phoneNumberResource, defaultFaq } = queries;
  const { indicator, refundableItems, refundProgress, listTransaction } = queries;
  const { userAccessValue, contentFeatureControl, supportedLangAndPhone } = contactUs.data ?? {};
  const userAccess = userAccessValue?.routingAccess;
  const priorityLabel = indicator.data?.priorityLabel;

  const texts = useLandingTexts(contentResource.data, phoneNumberResource.data);
  const filteredTransaction = useMemo(
    () => filterBookings(listTransaction, cardFilter),
    [listTransaction, cardFilter],
  );
  const defaultFaqList = useMemo(
    () => defaultFaq.data?.slice(0, MAX_DEFAULT_ARTICLES) ?? [],
    [defaultFaq.data],
  );
  const isEmailHidden = !texts.otherChannelCRText.OtherChannelEmailTitle;
  const channels = contentFeatureControl?.channelMaintenance;
  const maintenance = useMemo(() => {
    const flags = { ...EVERYTHING_WORKS, ...channels };
    // Nobody misses a channel that isn't there.
    return { ...flags, enableEmailAction: isEmailHidden || flags.enableEmailAction };
  }, [channels, isEmailHidden]);

  const pageQueries = [userSignIn, contentResource, phoneNumberResource];
  const groupQueries = [...pageQueries, defaultFaq];
  const isSomeSubmissionMutating = useIsChatStarting();

  const trackFunctions = useContactUsTracking({
    lang,
    country,
    currency,
    deepLinkURL,
    entryPoint: query.source,
    customerType: userAccess,
    priorityLabel,
  });
  const { trackFunctionByEventType, trackFunctionBySectionName } = trackFunctions;

  const situation = useLatest({
    navigation,
    deepLinkURL,
    filteredTransaction,
    pageTexts: texts.bookingCardCRText,
    refundableItems: refundableItems.data,
    refundProgress: refundProgress.data,
    userAccess,
    priorityLabel,
  });
  const [handlers] = useState(() =>
    createLandingHandlers(situation, {
      ...trackFunctions,
      setSelectedBookingData,
      setIsCallTrayOpen,
    }),
  );

  function handleRetry() {
    if (contactUs.isFetching && groupQueries.some(({ isFetching }) => isFetching)) return;
    for (const failed of [...groupQueries, contactUs]) if (failed.isError) failed.refetch();
  }

  useQueryCallbacks(contactUs, {
    onSuccess(data) {
      // They come again only for another customer, whom the choices of the one before would mislead.
      setCardFilter(NO_FILTER);
      handlers.handleCloseCallTray();
      trackFunctionByEventType(EVENT_TYPE.CU_EVENT, {
        eventSource: EVENT_SOURCE.PAGE_LOAD,
        sectionName: SECTION_NAME.HOME,
        customerType: data.userAccessValue?.routingAccess,
        priorityLabel,
        actionLabel: JSON.stringify(describeBookings(data.transactionDetail)),
      });
    },
    onSettled: () => setViewableItem(0),
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what a page tells and asks as it opens.
  useEffect(() => {
    if (query.source === 'qrcode') {
      trackFunctionByEventType(EVENT_TYPE.CU_EVENT, {
        eventSource: EVENT_SOURCE.SCAN_QR_CODE,
        deepLinkURL,
      });
    }
    if (!isLoggedIn) {
      trackFunctionByEventType(EVENT_TYPE.CU_EVENT, {
        eventSource: EVENT_SOURCE.PAGE_LOAD,
        sectionName: SECTION_NAME.HOME,
        customerType: USER_ACCESS.CONTACT_US_NO_ACCESS,
        priorityLabel: null,
        actionLabel: JSON.stringify({ isLoggedIn: 'FALSE' }),
      });
      navigation.setParams({ title: getText('cx_contactus_error_non_login_page_title') });
    }
    navigation.setParams({
      customTrackFunction: trackFunctionByEventType,
      customTrackFunctionBySectionName: trackFunctionBySectionName,
    });
  }, []);

  const trackedItem = useRef(viewableItem);
  useEffect(() => {
    if (trackedItem.current === viewableItem) return;
    trackedItem.current = viewableItem;
    trackFunctionBySectionName(SECTION_NAME.HOME, {
      eventSource: EVENT_SOURCE.SWIPE_CARD,
      actionLabel: JSON.stringify({
        cardPosition: viewableItem,
        bookingId: situation.current.filteredTransaction[viewableItem ?? -1]?.bookingData.bookingId,
      }),
    });
  }, [viewableItem, situation, trackFunctionBySectionName]);

  const statusBar = useLandingStatusBar({
    navigation,
    isTrayLight: isCallTrayOpen && (!selectedBookingData || isTrayListScrolled),
  });

  return {
    ...texts,
    ...trackFunctions,
    ...handlers,
    ...statusBar,
    handleRetry,
    setCardFilter,
    setIsTrayListScrolled,

    // Without its texts the page would take every channel that they name for closed.
    loading:
      isLoggedIn &&
      (contentResource.isLoading ||
        (indicator.isLoading && pageQueries.some(({ isLoading }) => isLoading))),
    loadingContactUs: contactUs.isLoading,
    fetchingContactUs: contactUs.isFetching,
    fetchDataError: [contactUs, ...pageQueries].some(({ isError }) => isError),

    userAccess,
    userContext: userSignIn.data,
    customerPriorityIndicator: indicator.data,
    maintenance,
    isEmailHidden,
    backlogAnnouncementEnabled: getBacklogAnnouncement(contactUs.data, texts.bookingCardCRText),

    listTransaction,
    filteredTransaction,
    cardFilter,
    defaultFaqList,
    bookingRefundableItemData: refundableItems.data,
    errorBookingRefundableItemData: refundableItems.isError,
    fetchingBookingRefundableItemData: refundableItems.isFetching,
    bookingRefundProgressData: refundProgress.data,
    errorBookingRefundProgressData: refundProgress.isError,
    fetchingBookingProgressData: refundProgress.isFetching,

    supportedLangAndPhone,
    selectableProductList: contactUs.data?.productCategoryList,
    isShowCallButton:
      supportedLangAndPhone?.some(({ phoneNumbersData }) => phoneNumbersData?.length) ?? false,
    isNoBIDEligableInAppCall: userAccessValue?.isEligibleInAppCall,
    isSomeSubmissionMutating,
    selectedBookingData,
    isCallTrayOpen,
  };
}

const filterBookings = (bookings: ContactUsTransaction[], filter: CardFilter) =>
  bookings.filter(
    ({ bookingData: { transactionStatus, productType } }) =>
      (transactionStatus ?? '').includes(filter.transactionStatus) &&
      (filter.productType.length === 0 || filter.productType.includes(productType)),
  );

function describeBookings(bookings: ContactUsTransaction[]) {
  const countDistinct = (name: 'productType' | 'transactionStatus') =>
    new Set(bookings.map(({ bookingData }) => bookingData[name])).size;
  const totalProduct = countDistinct('productType');
  const totalPurchaseStatus = countDistinct('transactionStatus');
  return {
    isHaveBid: bookings.length > 0 ? 'TRUE' : 'FALSE',
    isLoggedIn: 'TRUE',
    filterList: [
      ...(totalProduct > 1 ? ['product'] : []),
      ...(totalPurchaseStatus > 1 ? ['purchaseStatus'] : []),
    ],
    totalBid: bookings.length,
    totalProduct,
    totalPurchaseStatus,
  };
}

export type ContactUsLanding = ReturnType<typeof useContactUsLandingPage>;
