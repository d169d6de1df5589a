import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookingTravelerSelector } from '@/booking-form/StandardizedBookingForm';
import type { InsuranceBookingProductInformation } from '@/insurance/booking-provider/insuranceProductInformation';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { ZNKCheckbox, ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import { consentBox, termsStyles } from './consentBox';
import type { ConsentDisplay } from './consentDisplay';
import { openDirectLink, useSummaryOfTerms } from './useSummaryOfTerms';

interface RiplayConsentRowProps {
  bookingContact?: TravelerFormData;
  addOnData: ConsentDisplay;
  productInformation?: InsuranceBookingProductInformation;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

/** A box whose text has links to documents, which are made for the one whom the booking can reach. */
export function RiplayConsentRow({
  bookingContact,
  addOnData: { cardTitle = '', useDirectLink },
  productInformation,
  isChecked,
  onChange,
}: RiplayConsentRowProps) {
  const [isOpening, setIsOpening] = useState(false);
  const openSummary = useSummaryOfTerms(setIsOpening);

  const openLink = (link: string) => {
    if (!bookingContact) {
      tellAtBottom(getText('ins_booking_tnc_replay_no_contact'), 4000);
      return;
    }
    if (useDirectLink) {
      openDirectLink(link);
      return;
    }
    const birthDate =
      productInformation?.insuranceBookingPageSpec?.insuranceSpecHealth?.dateOfBirth;
    openSummary(
      link
        .replaceAll(
          '{BOOKING_CONTACT}',
          inLink(BookingTravelerSelector.getFullName(bookingContact)),
        )
        .replace(
          '{BOOKING_CONTACT_TITLE}',
          inLink(BookingTravelerSelector.getTitle(bookingContact)),
        )
        .replace('{BIRTHDATE_DAY}', inLink(birthDate?.day))
        .replace('{BIRTHDATE_MONTH}', inLink(birthDate?.month))
        .replace('{BIRTHDATE_YEAR}', inLink(birthDate?.year)),
    );
  };

  return (
    <View style={styles.row}>
      <ZNKCheckbox
        {...consentBox}
        accessibilityLabel={cardTitle.replace(/<[^>]*>/g, '')}
        value={isChecked}
        onChange={onChange}
      />
      <View style={styles.text}>
        <ZNKHtmlText
          htmlText={cardTitle}
          htmlStyles={termsStyles}
          // The text and not an area around it, which would also take the keys that are meant for a link.
          nodeComponentProps={{ accessibilityRole: 'none', onPress: () => onChange(!isChecked) }}
          onLinkPress={openLink}
        />
      </View>
      <LoadingPopup visible={isOpening} message={getText('ins_booking_tnc_replay_loading')} />
    </View>
  );
}

/** A function, since in a text "$&" would stand for the place itself. */
const inLink = (value: string | number = '') => {
  const escaped = encodeURIComponent(value);
  return () => escaped;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: appResources.spacing.s },
  text: { flex: 1 },
});
