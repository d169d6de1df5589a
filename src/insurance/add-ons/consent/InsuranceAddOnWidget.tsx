import { useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BookingDataSelector,
  BookingResponseSelector,
  BookingTravelerSelector,
  PRODUCT_ADD_ON_TYPE,
  PRODUCT_TYPE,
} from '@/booking-form/StandardizedBookingForm';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AdditionalData } from '@/insurance/add-ons/answers/additionalData';
import type { InsuranceProductInformation } from '@/insurance/booking-provider/insuranceProductInformation';
import { escapeInQuery, openDocInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { ZNKCheckbox, ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { removeNullProperties, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import { AdditionalTnCCard } from './AdditionalTnCCard';
import { ConsentCard, InfoLink } from './ConsentCard';
import { consentBox, termsStyles } from './consentBox';
import type { ConsentDisplay } from './consentDisplay';
import { DocumentListTray } from './DocumentListTray';
import { interpolateString } from './interpolateString';
import { RiplayConsentRow } from './RiplayConsentRow';
import { openDirectLink, useSummaryOfTerms } from './useSummaryOfTerms';

/** The terms of the insurer, without which nobody is insured. */
export function InsuranceAddOnWidget({
  item,
  bookingData,
  bookingResponse,
  ref,
}: AddOnWidgetProps) {
  const display: ConsentDisplay = removeNullProperties(
    item.insuranceAddOnProductAddonDisplay ?? {},
  );
  const { cardTitle, cardDescription, additionalTnC = [] } = display;
  const [isChecked, setIsChecked] = useState(false);
  const [isError, setIsError] = useState(false);
  const [isTrayOpen, setIsTrayOpen] = useState(false);
  /** By the position of the terms. */
  const [additionalChecked, setAdditionalChecked] = useState<readonly boolean[]>([]);
  const [additionalError, setAdditionalError] = useState<readonly boolean[]>([]);
  const openSummary = useSummaryOfTerms();

  useImperativeHandle(ref, () => ({
    validate() {
      const missing = additionalTnC.map(
        ({ required = false }, position) => required && !additionalChecked[position],
      );
      if (isChecked && !missing.includes(true)) return true;
      tellAtBottom(getText('ins_booking_product_add_on_error'), 2000);
      setIsError(true);
      setAdditionalError(missing);
      return false;
    },
  }));

  const change = (checked: boolean) => {
    setIsChecked(checked);
    setIsError(false);
  };

  const openDescriptionLink = (link: string) => {
    if (display.useDirectLink) {
      openDirectLink(link);
      return;
    }
    const [insured] = BookingDataSelector.getBookingAdultTraveler(bookingData) ?? [];
    if (!insured) {
      tellAtBottom(getText('ins_booking_tnc_replay_no_contact'), 4000);
      return;
    }
    const { INSURANCE_ADDITIONAL_DATA } = PRODUCT_ADD_ON_TYPE;
    const stored =
      BookingDataSelector.getBookingProductSpecificAddOns(bookingData)[INSURANCE_ADDITIONAL_DATA];
    const { answers } = (stored?.insuranceAdditionalDataAddOn ?? {}) as AdditionalData;
    const birthDate = yearMonthDayToDate(
      answers?.find(({ id }) => id === 'dateOfBirth')?.dateAnswer,
    );
    if (!birthDate) {
      tellAtBottom(getText('additional_data_booking_form_continue_error_message'), 4000);
      return;
    }
    openSummary(
      interpolateString(link, {
        BOOKING_CONTACT: escapeInQuery(BookingTravelerSelector.getFullName(insured) ?? ''),
        BOOKING_CONTACT_TITLE: BookingTravelerSelector.getTitle(insured),
        INSURED_AGE: dateUtils.differenceInYears(new Date(), birthDate),
      }),
    );
  };

  const information: InsuranceProductInformation | undefined =
    BookingResponseSelector.getBookingProductInformation(bookingResponse, PRODUCT_TYPE.INSURANCE);
  return (
    <View style={styles.cards}>
      {additionalTnC.map((terms, position) => (
        <AdditionalTnCCard
          // biome-ignore lint/suspicious/noArrayIndexKey: the terms stay as they are.
          key={position}
          {...terms}
          checked={additionalChecked[position] ?? false}
          error={additionalError[position] ?? false}
          onChange={(checked, error) => {
            setAdditionalChecked((all) =>
              additionalTnC.map((_, at) => (at === position ? checked : (all[at] ?? false))),
            );
            setAdditionalError((all) =>
              additionalTnC.map((_, at) => (at === position ? error : (all[at] ?? false))),
            );
          }}
        />
      ))}
      <ConsentCard isError={isError}>
        {display.needBookingContact ? (
          <RiplayConsentRow
            bookingContact={BookingDataSelector.getBookingContact(bookingData)}
            addOnData={display}
            productInformation={information?.insuranceBookingProductInformation}
            isChecked={isChecked}
            onChange={change}
          />
        ) : (
          <ZNKCheckbox {...consentBox} label={cardTitle} value={isChecked} onChange={change} />
        )}
        {cardDescription ? (
          <ZNKHtmlText
            htmlText={cardDescription}
            htmlStyles={termsStyles}
            onLinkPress={openDescriptionLink}
          />
        ) : null}
        <InfoLink
          label={display.cardLinkTitle}
          onPress={() =>
            display.infoType === 'TRAY'
              ? setIsTrayOpen(true)
              : openDocInAppBrowser(display.cardLink)
          }
        />
      </ConsentCard>
      <DocumentListTray
        show={isTrayOpen}
        detailInfo={display.detailInfo}
        onClose={() => setIsTrayOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { marginHorizontal: appResources.spacing.xs, gap: appResources.spacing.s },
});
