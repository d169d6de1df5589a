import type { RefObject } from 'react';
import type {
  ContactUsTransaction,
  PriorityLabel,
  TextsByKey,
  UserAccess,
} from '@/cx/contactUs/data/contactUsData';
import {
  findResult,
  type RefundableItemsData,
  type RefundProgressData,
} from '@/cx/contactUs/data/refundData';
import { describeRefundProgress } from '@/cx/contactUs/data/refundMarkerStore';
import {
  DEEPLINK_HELPCENTER,
  EVENT_SOURCE,
  EVENT_TYPE,
  PAGE_NAME,
  PRIORITY_LABEL,
  ROUTE_HELPCENTER_ARTICLE_DETAIL,
  ROUTE_HELPCENTER_HOMEPAGE,
  ROUTE_HELPCENTER_PRODUCT,
  SECTION_NAME,
  USER_ACCESS,
} from '@/cx/shared/cxConstants';
import type { FaqArticle } from '@/cx/shared/helpCenterProductActions';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { MISSION_CX } from '@/localisation/missionConstants';
import { copyToClipboard } from '@/platform/clipboard';
import { LOGIN_REGISTER_NAVIGATION_ENTRY_POINT } from '@/platform/loginRegisterNavigationEntryPoint';
import { nativeNavigation } from '@/platform/nativeNavigation';
import type { CompatNavigation } from '@/shared/navigation/types';
import type { TrackByEventType, TrackBySectionName } from './useContactUsTracking';

/** What the handlers read at the moment of a press. */
interface LandingSituation {
  navigation: CompatNavigation;
  deepLinkURL?: string;
  filteredTransaction: ContactUsTransaction[];
  pageTexts?: TextsByKey;
  refundableItems?: RefundableItemsData;
  refundProgress?: RefundProgressData;
  userAccess?: UserAccess;
  priorityLabel?: PriorityLabel;
}

interface LandingActions {
  trackFunctionByEventType: TrackByEventType;
  trackFunctionBySectionName: TrackBySectionName;
  setSelectedBookingData: (booking: ContactUsTransaction | null) => void;
  setIsCallTrayOpen: (isOpen: boolean) => void;
}

/** What the sections of the contact-us page do when they are pressed. Made once, so that no card is drawn anew. */
export function createLandingHandlers(
  latest: RefObject<LandingSituation>,
  {
    trackFunctionByEventType,
    trackFunctionBySectionName,
    setSelectedBookingData,
    setIsCallTrayOpen,
  }: LandingActions,
) {
  function openHelpCenter(product?: string) {
    const routeName = product ? ROUTE_HELPCENTER_PRODUCT : ROUTE_HELPCENTER_HOMEPAGE;
    latest.current.navigation.navigate(routeName, {
      queryString: { source: 'contact_us_landing_page' },
      product: product?.toLowerCase(),
    });
  }

  function trackSeeMore(details: object) {
    trackFunctionByEventType(EVENT_TYPE.CU_EVENT, {
      deepLinkURL: DEEPLINK_HELPCENTER,
      eventSource: EVENT_SOURCE.CLICK_SEE_MORE,
      actionLabel: JSON.stringify(details),
    });
  }

  function copyAddress(textKey: string, eventSource: string) {
    trackFunctionBySectionName(SECTION_NAME.HOME, { eventSource });
    copyToClipboard(latest.current.pageTexts?.[textKey] ?? '', () =>
      ZNKSnackbarContainer.show({
        variant: 'POSITIVE',
        title: getText('cx_contactus_email_success_copied_title'),
        message: getText('cx_contactus_email_success_copied_messsage'),
        actionText: getText('cx_helpcenter_close_button'),
        position: 'top',
        offset: ZNKUtil.getAppBarHeight(),
        duration: 5000,
      }),
    );
  }

  return {
    handlePressErrorPrimaryButton() {
      trackFunctionByEventType(EVENT_TYPE.CU_EVENT, { eventSource: EVENT_SOURCE.CLICK_SIGN_UP });
      nativeNavigation.navigateToRegister(
        PAGE_NAME.CONTACTUS,
        MISSION_CX,
        LOGIN_REGISTER_NAVIGATION_ENTRY_POINT.MY_ACCOUNT_CONTACT_US,
      );
    },

    /** Opens the answers about the product of the card's booking. */
    async handlePressHelpCenter(cardIndex?: number) {
      try {
        const { filteredTransaction, refundableItems, refundProgress } = latest.current;
        const booking = filteredTransaction[cardIndex ?? -1]?.bookingData;
        trackSeeMore(await describeBooking(booking, refundableItems, refundProgress));
        openHelpCenter(booking?.productType);
      } catch (error) {
        if (__DEV__) console.warn('The help center did not open', error);
      }
    },

    handlePressHelpCenterProduct(product?: string) {
      trackSeeMore({ productType: product });
      openHelpCenter(product);
    },

    handlePressHelpCenterWhenAllServiceUnavailable() {
      trackFunctionBySectionName(SECTION_NAME.DISRUPTION_CARD, {
        deepLinkURL: DEEPLINK_HELPCENTER,
        eventSource: EVENT_SOURCE.CLICK_SEE_MORE,
      });
      latest.current.navigation.navigate(ROUTE_HELPCENTER_HOMEPAGE);
    },

    /** Gives a card what opens its articles. */
    handlePressFaq:
      ({ bookingData }: Partial<ContactUsTransaction>) =>
      ({ slug = '', deepLink = '' }: FaqArticle) => {
        const { navigation, deepLinkURL, priorityLabel, userAccess } = latest.current;
        const [product, anchor, category, subCategory, article] = slug.split('+');
        trackFunctionByEventType(EVENT_TYPE.CU_EVENT, {
          newDeepLinkURL: `${DEEPLINK_HELPCENTER}/${deepLink}`,
          eventSource: EVENT_SOURCE.CLICK_FAQ.toLowerCase(),
          actionLabel: JSON.stringify({
            articleTitle: article,
            transactionStatus: bookingData?.transactionStatus,
            itemBookingId: bookingData?.bookingId,
          }),
          priorityLabel: priorityLabel ?? PRIORITY_LABEL.NON_PRIORITY,
          customerType: userAccess ?? USER_ACCESS.CONTACT_US_NO_ACCESS,
        });
        navigation.navigate({
          routeName: ROUTE_HELPCENTER_ARTICLE_DETAIL,
          params: { product, anchor, category, subCategory, article, deepLinkURL },
          // A second press finds the article that is already open.
          key: slug,
        });
      },

    handleOpenCallTray(cardIndex: number) {
      setSelectedBookingData(latest.current.filteredTransaction[cardIndex] ?? null);
      setIsCallTrayOpen(true);
    },

    handleCloseCallTray() {
      setSelectedBookingData(null);
      setIsCallTrayOpen(false);
    },

    handleOpenCallTrayFromCtaCard(sectionName: string) {
      trackFunctionBySectionName(sectionName, { eventSource: EVENT_SOURCE.SHOW_ALL_NUMBERS });
      setIsCallTrayOpen(true);
    },

    handleCopyEmail: () => copyAddress('Quorvanta_Email', EVENT_SOURCE.COPY_EMAIL_ADDRESS),
    handleCopyQKredovaEmail: () =>
      copyAddress('Quorvanta_QKredova_Email', EVENT_SOURCE.COPY_QKREDOVA_ADDRESS),
  };
}

/** What events tell of a booking; of none, that nothing is known about refunds. */
async function describeBooking(
  booking: ContactUsTransaction['bookingData'] | undefined,
  refundableItems?: RefundableItemsData,
  refundProgress?: RefundProgressData,
) {
  if (!booking) return { bookingRefundableStatus: null, refundProgress: null };
  const { bookingId, productType, transactionStatus } = booking;
  const refundable = findResult(refundableItems?.bookingIdToRefundableResult, booking);
  const progress = findResult(refundProgress?.bookingIdToRefundProgressResult, booking);
  return {
    bookingId,
    productType,
    transactionStatus,
    bookingRefundableStatus: refundable?.bookingRefundableStatus ?? null,
    refundProgress: await describeRefundProgress(booking, progress),
  };
}
