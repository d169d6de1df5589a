import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { setBookingContact } from '@/shared/store/bookingActions';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import { getBookingContact as getStoredContact } from '../bookingDataSelector';
import type { EntryDisplay } from '../bookingRecords';
import { getBookingContact, getBookingPickerAutoFill } from '../bookingResponseSelector';
import {
  getEmailAddress,
  getFullNameFormated,
  getFullPhoneNumber,
} from '../bookingTravelerSelector';
import { ProfileCard, type ProfileCardPropsType } from '../ProfileCard';
import {
  type BookingDataProps,
  type BookingRefs,
  type BookingResponseProps,
  withBookingData,
  withBookingRefs,
  withBookingResponse,
} from '../page/bookingContexts';
import { SectionTitleRow } from '../SectionTitleRow';
import { stdBookingModule } from '../stdBookingModule';
import { TravelerFormDialog } from '../TravelerFormDialog';
import { ContactAsTravelerToggle } from './ContactAsTravelerToggle';
import { emptyEntryIcons, filledEntryIcons } from './entryIcons';

const { spacing } = appResources;

/** Says who the contact is, or asks for one. */
function generateProfileCardProps(
  contact: TravelerFormData | undefined,
  { label, required = true }: EntryDisplay,
): ProfileCardPropsType {
  if (!contact) {
    const title = label || getText('trip_booking_form_fill_in_contact_details');
    return { title, required, ...emptyEntryIcons };
  }
  return {
    title:
      getFullNameFormated(contact)?.trim() ||
      getText('trip_booking_form_contact_detail_dialog_title'),
    subtitle: [getEmailAddress(contact), getFullPhoneNumber(contact)].filter(Boolean).join(' • '),
    ...filledEntryIcons,
  };
}

/** Whom the confirmation goes to, and who is asked when a journey changes. */
export const ContactSection = withBookingResponse(
  withBookingData(
    withBookingRefs(
      ({
        bookingResponse,
        bookingData,
        contactRef,
      }: BookingResponseProps & BookingDataProps & BookingRefs) => {
        const dispatch = useDispatch();
        const [isContactModalVisible, setIsContactModalVisible] = useState(false);
        const contact = getStoredContact(bookingData);
        const { namePreference, form, preFillSpec, displaySpec } =
          getBookingContact(bookingResponse) ?? {};
        const { title, display = {} } = displaySpec ?? {};

        const handleSaveContactDetail = (values: TravelerFormData) => {
          contactRef.current?.removeError();
          dispatch(setBookingContact(values));
          stdBookingModule.saveBookingContact(values, namePreference);
        };

        return (
          <View style={styles.section}>
            <SectionTitleRow
              title={title?.label || getText('trip_booking_form_contact_details')}
              required={title?.required}
            />
            <ProfileCard
              {...generateProfileCardProps(contact, display)}
              ref={contactRef}
              smartKey="trip_booking_form_contact_detail_button"
              onPress={() => setIsContactModalVisible(true)}
              renderBottomView={() => <ContactAsTravelerToggle />}
            />
            <TravelerFormDialog
              isVisible={isContactModalVisible}
              onCloseButtonPress={() => setIsContactModalVisible(false)}
              title={
                display.dialogTitle || getText('trip_booking_form_contact_detail_dialog_title')
              }
              form={form}
              autofill={getBookingPickerAutoFill(bookingResponse)}
              preFill={contact ?? preFillSpec?.preFillData}
              onSave={handleSaveContactDetail}
              showInfo
            />
          </View>
        );
      },
    ),
  ),
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: spacing.xs, paddingTop: spacing.ml },
});
