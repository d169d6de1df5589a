/*
 * Holds the state and the actions of the tray that lists phone numbers: the chosen language, the
 * dropdown, the product selection, the look of the header and the start of a call. The numbers of
 * a booking, or else the supported ones, become titled sections for the list. A press on a number
 * asks the backend which one to dial, then tracks the attempt and shows an error if it failed. A
 * call inside the app goes either to the product selection or to the microphone permission.
 * Dismissing the tray puts the language, the dropdown and the "see more" button back to their
 * starting state.
 */
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { showTrayError } from '@/cx/call/showTrayError';
import type { InAppCall } from '@/cx/call/useInAppCall';
import { useMicrophoneQuestion } from '@/cx/call/useMicrophoneQuestion';
import type { InAppCallText, PhoneNumberSectionData } from '@/cx/contactUs/callTrayRecords';
import { actionFetchCallNumber } from '@/cx/contactUs/data/contactUsActions';
import type {
  CallCenterNumberRequest,
  ContactUsTransaction,
  LangAndPhone,
  PhoneNumberData,
  ProductCategory,
} from '@/cx/contactUs/data/contactUsData';
import type {
  TrackByEventType,
  TrackBySectionName,
} from '@/cx/contactUs/landing/useContactUsTracking';
import type { PhoneTrayCRText } from '@/cx/contactUs/landing/useLandingTexts';
import { EVENT_SOURCE, GLOBAL_COUNTRY_LANG, SECTION_NAME } from '@/cx/shared/cxConstants';
import { getLangFromKeyword, isStatusOffline } from '@/cx/shared/cxUtils';
import { KZPrimitives } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { safeAwait } from '@/platform/safeAwait';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { linkingUtils } from '@/shared/links/linkingUtils';
import type { PermissionRequesterHandle } from '@/shared/permissions/PermissionRequester';

export interface PhoneNumberListTrayProps {
  isVisible: boolean;
  /** The booking that the call is about, if one was chosen. */
  transactionData?: ContactUsTransaction | null;
  /**
   * Decides whether the customer's country can be preselected, and supplies the numbers when the
   * booking has none of its own.
   */
  supportedLangAndPhone?: LangAndPhone[];
  selectableProductList?: ProductCategory[];
  /** Whether a call inside the app can be started without a booking. */
  isNoBIDEligableInAppCall?: boolean;
  phoneTrayCRText?: PhoneTrayCRText;
  otherChannelMaintenanceCRText?: Record<string, string | undefined>;
  inAppCallText: InAppCallText;
  callModuleHook: Pick<InAppCall, 'loading' | 'enterRoom' | 'setLoading'>;
  trackFunctionBySectionName: TrackBySectionName;
  trackFunctionByEventType: TrackByEventType;
  onDismiss: () => void;
  setIsTrayListScrolled: (isScrolled: boolean) => void;
}

/** Calls one of the listed numbers. Resolves when the attempt has ended, however it did. */
export type HandleCall = (
  number: Pick<PhoneNumberData, 'phoneNumber' | 'description' | 'keyword'>,
) => Promise<void>;

/** How far the content may move before the header looks different, in points. */
const SCROLL_THRESHOLD = 10;

/**
 * A missing list counts as one without offline numbers.
 */
const hasOfflineNumber = (numbers: PhoneNumberData[] = []) =>
  numbers.some(({ metadata }) => isStatusOffline(metadata));

/**
 * Keeps a missing id undefined, so that JSON.stringify leaves it out of the label; String alone
 * would turn it into the text "undefined".
 */
const asText = (id?: string | number) => (id === undefined ? undefined : String(id));

/** Opens the dialler with the number that the backend gives for the chosen one. */
async function dial(request: CallCenterNumberRequest): Promise<void> {
  const { phoneNumber } = await actionFetchCallNumber(request);
  // Throwing sends an empty answer down the same path as a failed request, so handleCall shows its
  // error for both.
  if (!phoneNumber) throw new Error('The backend gave no number to dial.');
  // Encoding keeps signs such as "+" and "#" from being read as part of a link: "+1 23" becomes
  // "%2B1%2023".
  linkingUtils.openTelephone(encodeURIComponent(phoneNumber));
}

export function usePhoneNumberListTray({
  isVisible,
  transactionData,
  supportedLangAndPhone,
  phoneTrayCRText,
  callModuleHook,
  trackFunctionBySectionName,
  onDismiss,
  setIsTrayListScrolled,
}: PhoneNumberListTrayProps) {
  const booking = transactionData?.bookingData;
  const isNoBIDCard = !booking;

  // Lower case, because it is compared with country codes and with GLOBAL_COUNTRY_LANG; empty when
  // no country is known.
  const currentCountryLoweredCase = UserProviderModule.getCountry()?.toLowerCase() ?? '';
  // The check for an empty code keeps an unknown country, which is an empty string here, from
  // matching an entry whose code is empty too.
  const isCountrySupported = supportedLangAndPhone?.some(
    ({ countryCode }) => countryCode && countryCode === currentCountryLoweredCase,
  );
  const defaultLanguage = isCountrySupported ? currentCountryLoweredCase : GLOBAL_COUNTRY_LANG;
  const [selectedLanguage, setSelectedLanguage] = useState<string>(GLOBAL_COUNTRY_LANG);
  // Runs again when the default changes, for instance when the supported numbers arrive after the
  // first render, and then replaces a language chosen before.
  useEffect(() => setSelectedLanguage(defaultLanguage), [defaultLanguage]);
  // This follows the language chosen in the tray, whereas isGlobalCountry follows the customer's
  // country; the two can differ.
  const isGlobalLang = selectedLanguage === GLOBAL_COUNTRY_LANG;
  const isGlobalCountry = currentCountryLoweredCase === GLOBAL_COUNTRY_LANG;

  const [isLanguageDropdownVisible, changeIsLanguageDropdownVisible] = useState(false);
  const setIsLanguageDropdownVisible = (isVisible: boolean) => {
    // Its languages lie over phone numbers, and its way out over the button that opens it.
    noteChangeUnderFinger();
    changeIsLanguageDropdownVisible(isVisible);
  };
  const [showSeeMoreButton, changeShowSeeMoreButton] = useState(true);
  const setShowSeeMoreButton = (isShown: boolean) => {
    // Numbers take the place of the button.
    noteChangeUnderFinger();
    changeShowSeeMoreButton(isShown);
  };

  const [showSelectProduct, changeShowSelectProduct] = useState(false);
  const [selectedProduct, setSelectedProduct] = useState<ProductCategory | null>(null);
  // Opening and closing both clear the product, so a selection doesn't carry over from one showing
  // to the next.
  const setShowSelectProduct = (isShown: boolean) => {
    changeShowSelectProduct(isShown);
    setSelectedProduct(null);
  };

  const permissionRef = useRef<PermissionRequesterHandle>(null);
  const [isAskingMicrophone, setIsAskingMicrophone] = useMicrophoneQuestion();

  const dedicatedNumbers = transactionData?.dedicatedLangAndPhoneItems;
  // An empty list of dedicated numbers has length 0 and falls back to the supported ones, just
  // like a missing list.
  const source = dedicatedNumbers?.length ? dedicatedNumbers : supportedLangAndPhone;
  const hasLanguage = selectedLanguage !== '';
  const formattedPhoneNumberList = useMemo((): PhoneNumberSectionData[] => {
    // Without texts, language or source there are no sections at all, rather than sections without
    // titles.
    if (!phoneTrayCRText || !hasLanguage || !source) return [];
    const { internationalPhoneNumberTitle, localPhoneNumberTitle } = phoneTrayCRText;
    // Entries without a phone number are dropped, but their section stays even if its list ends up
    // empty.
    return source.map(({ countryCode, phoneNumbersData = [] }) => ({
      lang: countryCode,
      label:
        countryCode === GLOBAL_COUNTRY_LANG ? internationalPhoneNumberTitle : localPhoneNumberTitle,
      phoneNumberList: phoneNumbersData.filter(({ phoneNumber }) => phoneNumber),
    }));
  }, [phoneTrayCRText, hasLanguage, source]);

  // Looks at the supported numbers even when the booking's dedicated ones are listed. It counts
  // for the maintenance box only while the global language is selected.
  const isInternationalOffline = supportedLangAndPhone?.some(
    ({ countryCode, phoneNumbersData }) =>
      countryCode === GLOBAL_COUNTRY_LANG && hasOfflineNumber(phoneNumbersData),
  );
  // Looks at the numbers really listed, in whichever section they are. It brings up the
  // maintenance box only for customers outside the global country.
  const isListedOffline = formattedPhoneNumberList.some(({ phoneNumberList }) =>
    hasOfflineNumber(phoneNumberList),
  );

  const [isBGScrollTriggered, setIsBGScrollTriggered] = useState(false);
  // The initialiser runs once, so the same animated value lasts through all renders and the
  // interpolation stays attached to it.
  const [scrollOffset] = useState(() => new Animated.Value(0));
  // Moves the animated value and both flags together, so that the header's colour, its text and
  // the parent agree. An offset of exactly 10 still counts as not scrolled; 11 counts as scrolled.
  const scrollTo = (offset: number) => {
    const isScrolled = offset > SCROLL_THRESHOLD;
    scrollOffset.setValue(offset);
    setIsTrayListScrolled(isScrolled);
    setIsBGScrollTriggered(isScrolled);
  };
  // The content starts at its top each time, without a scroll event.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only an opening counts.
  useLayoutEffect(() => {
    // A layout effect runs before the frame is painted, so the tray doesn't open with the header
    // left from the last scroll. Closing changes nothing here.
    if (isVisible) scrollTo(0);
  }, [isVisible]);

  // Without a booking the header is light from the start, so both ends of the interpolation below
  // have the same colour and scrolling doesn't change it.
  const headerBackgroundColor = isNoBIDCard
    ? appResources.color.uiLightPrimary
    : KZPrimitives.KZBrand.primary;
  // At an offset of 5 the colour is halfway between the two. Clamping holds the end colours beyond
  // the range, such as at a negative offset when the list is pulled down past its top.
  const headerBackgroundColorInterpolation = useMemo(
    () =>
      scrollOffset.interpolate({
        inputRange: [0, SCROLL_THRESHOLD],
        outputRange: [headerBackgroundColor, appResources.color.uiLightPrimary],
        extrapolate: 'clamp',
      }),
    [scrollOffset, headerBackgroundColor],
  );
  // Text and close button turn dark on a light header. With a booking that happens once the offset
  // passes 10, when the background has finished its change.
  const isHeaderLight = isNoBIDCard || isBGScrollTriggered;

  const track = (eventSource: string, label: object, withCustomer?: boolean) =>
    trackFunctionBySectionName(
      SECTION_NAME.PHONE_NUMBER_TRAY,
      { eventSource, actionLabel: JSON.stringify(label) },
      withCustomer,
    );

  const handleCall: HandleCall = async ({ phoneNumber, description, keyword }) => {
    // Without a booking this isn't an object, and spreading it below adds nothing to the request
    // or to the label.
    const bookingContext = booking && {
      bookingId: booking.bookingId,
      productType: booking.productType,
      transactionStatus: booking.transactionStatus,
      additionalProductInfo: booking.additionalProductInfo,
      isEligibleInAppCall: transactionData?.isEligibleInAppCall,
    };
    // The failure is taken as a value instead of being thrown, so the tracking below also runs for
    // an attempt that failed.
    const [, failure] = await safeAwait(
      dial({
        selectedLanguage,
        selectedPhoneNumber: phoneNumber,
        phoneCountryCode: getLangFromKeyword(keyword)?.toUpperCase() as string,
        isKredova: description?.toLowerCase().includes('kredova') ?? false,
        ...bookingContext,
      }),
    );
    // The replacement is a function because a plain string would have signs such as "$&" read as
    // patterns. In the label, the id as text comes after the spread, so it replaces the one from
    // the booking.
    track(
      EVENT_SOURCE.CLICK_PHONE_NUMBER.replace('{phoneNumber}', () => phoneNumber),
      { ...bookingContext, bookingId: asText(booking?.bookingId) },
      true,
    );
    if (failure) showTrayError('cx_contactus_error_call_message', 5000);
  };

  // The press is tracked whichever way it goes on. With askPermission the question needs a mounted
  // permission requester; without it the customer first chooses a product.
  function handleInAppCall(askPermission: boolean): void {
    track(EVENT_SOURCE.CLICK_IN_APP_CALL_BUTTON, { bookingId: asText(booking?.bookingId) }, true);
    if (!askPermission) {
      setShowSelectProduct(true);
    } else if (permissionRef.current) {
      // Set only when there is a requester to open, since this flag alone makes isCallStarting
      // true.
      setIsAskingMicrophone(true);
      permissionRef.current.openCall();
    }
  }

  const handleCloseDropdown = () => setIsLanguageDropdownVisible(false);

  function handleSelectLanguage(language: string): void {
    track(EVENT_SOURCE.SELECT_LANGUAGE, { language });
    setSelectedLanguage(language);
    handleCloseDropdown();
  }

  // The tray's state lives on in this hook while it is hidden, so it is put back here, before the
  // parent is told, and the next opening starts afresh.
  function handleDismissTray(): void {
    setShowSeeMoreButton(true);
    setSelectedLanguage(defaultLanguage);
    handleCloseDropdown();
    onDismiss();
  }

  return {
    handleCall,
    handleCloseDropdown,
    handleDismissTray,
    handleSelectLanguage,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrollTo(nativeEvent.contentOffset.y),
    handleInAppCall,
    currentCountryLoweredCase,
    selectedLanguageResource: supportedLangAndPhone?.find(
      ({ countryCode }) => countryCode === selectedLanguage,
    ),
    selectedLanguage,
    formattedPhoneNumberList,
    isLanguageDropdownVisible,
    isGlobalCountry,
    isGlobalLang,
    isNoBIDCard,
    isBGScrollTriggered,
    showSeeMoreButton,
    showMaintenanceBox:
      (isGlobalLang && isInternationalOffline) || (!isGlobalCountry && isListedOffline),
    showSelectProduct,
    selectedProduct,
    setShowSelectProduct,
    setIsLanguageDropdownVisible,
    setShowSeeMoreButton,
    setSelectedProduct,
    headerBackgroundColor,
    headerBackgroundColorInterpolation,
    textColor: isHeaderLight ? 'KZStyleTextInkPrimary' : 'KZStyleTextInkPrimaryInvert',
    closeButtonColor: isHeaderLight
      ? appResources.color.darkPrimary
      : appResources.color.uiLightPrimary,
    permissionRef,
    setIsAskingMicrophone,
    /** From the wish to call inside the app until it has come true or failed. */
    isCallStarting: isAskingMicrophone || callModuleHook.loading,
  };
}
