import type { PhoneNumberSectionData } from '@/cx/contactUs/callTrayRecords';
import type { PhoneTrayCRText } from '@/cx/contactUs/landing/useLandingTexts';
import { getText } from '@/localisation/i18nFacade';
import { PhoneNumberSection } from './PhoneNumberSection';
import { usePhoneNumberList } from './usePhoneNumberList';
import type { HandleCall } from './usePhoneNumberListTray';

interface PhoneNumberSectionListProps {
  formattedPhoneNumberList: PhoneNumberSectionData[];
  handleCall: HandleCall;
  /** The chosen language is the international one. */
  isGlobalLang: boolean;
  /** So is the customer's country. */
  isGlobalCountry: boolean;
  /** The call is about a booking. */
  isBIDCard: boolean;
  /** The international numbers are still hidden behind a button. */
  showSeeMoreButton: boolean;
  setShowSeeMoreButton: (isShown: boolean) => void;
  currentCountryLoweredCase: string;
  phoneTrayCRText?: PhoneTrayCRText;
}

export function PhoneNumberSectionList({
  formattedPhoneNumberList,
  handleCall,
  isGlobalLang,
  isGlobalCountry,
  isBIDCard,
  showSeeMoreButton,
  setShowSeeMoreButton,
  currentCountryLoweredCase,
  phoneTrayCRText,
}: PhoneNumberSectionListProps) {
  const numbers = usePhoneNumberList({
    isGlobalCountry,
    formattedPhoneNumberList,
    currentCountryLoweredCase,
    phoneTrayCRText,
  });
  const feeNote = phoneTrayCRText?.phoneNumberTitleSubLabel ?? '';

  if (isGlobalCountry) {
    return numbers.globalSeparatedPhoneNumberByCountry.map(({ label, phoneNumberList }, index) => (
      <PhoneNumberSection
        key={label}
        index={index}
        label={label}
        subLabel={feeNote}
        phoneNumberList={phoneNumberList}
        handleCall={handleCall}
      />
    ));
  }

  const localSections = numbers.currentCountryPhoneNumber;
  const isEveryNumberMeant = isGlobalLang || numbers.isSingleLangCountry;
  const roamingNote = getText('cx_contactus_roaming_fees_label');
  return (
    <>
      {localSections.map(({ lang, label, phoneNumberList }, index) => (
        <PhoneNumberSection
          key={lang}
          index={index}
          label={label}
          subLabel={lang === currentCountryLoweredCase ? feeNote : roamingNote}
          isBIDCard={isBIDCard}
          isShowFlag={isEveryNumberMeant}
          phoneNumberList={phoneNumberList}
          handleCall={handleCall}
        />
      ))}
      {isEveryNumberMeant &&
        numbers.globalCountryPhoneNumber.map(({ label, phoneNumberList }, index) => (
          <PhoneNumberSection
            // biome-ignore lint/suspicious/noArrayIndexKey: all of them have the same language.
            key={index}
            index={localSections.length + index}
            label={label}
            subLabel={roamingNote}
            isBIDCard={isBIDCard}
            phoneNumberList={phoneNumberList}
            isShowMoreButtonShow={showSeeMoreButton}
            onPressShowMoreButton={() => setShowSeeMoreButton(false)}
            handleCall={handleCall}
          />
        ))}
    </>
  );
}
