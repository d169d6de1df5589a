import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { MinusIcon } from '@/kits/common/pictures/MinusIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import { getBookingContact } from '../bookingDataSelector';
import type { BookingPageResponse } from '../bookingRecords';
import {
  getBookingContactDisplaySpec,
  getBookingContactForm,
  getBookingPickerAutoFill,
  getBookingTravelerDisplay,
  getBookingTravelerForm,
} from '../bookingResponseSelector';
import { getFullNameFormated } from '../bookingTravelerSelector';
import { type SectionState, withSectionState } from '../page/bookingContexts';
import { TravelerFormDialog } from '../TravelerFormDialog';
import { cleanUpPreFillData, enrichPreFillData } from '../travelerPreFill';
import { listTravelerGroups } from '../travelerSlots';

const { color, spacing, typography } = appResources;

const deepCopy = <Value,>(value: Value): Value => JSON.parse(JSON.stringify(value));

/** The contact as a traveler: without what the contact's form hides, and with what is known of that person. */
function toTraveler(contact: TravelerFormData, response: BookingPageResponse): TravelerFormData {
  const traveler = deepCopy(contact);
  cleanUpPreFillData(traveler, getBookingContactForm(response) ?? []);
  enrichPreFillData(
    traveler,
    getBookingPickerAutoFill(response) ?? {},
    getBookingTravelerForm(response)?.adultForm ?? [],
  );
  // The copy has no keys for what is undefined.
  return deepCopy(traveler);
}

/** Enters the contact as the next adult, or takes them out again. */
export const ContactAsTravelerToggle = withSectionState(
  ({ bookingData, bookingResponse, travelerRefs }: SectionState) => {
    const dispatch = useDispatch();
    const [isVisible, setIsVisible] = useState(false);
    const [preFill, setPreFill] = useState<TravelerFormData>();

    const contact = getBookingContact(bookingData);
    const [{ count, entries, form, setTraveler }] = listTravelerGroups(
      bookingResponse,
      bookingData,
    );
    if (!contact || count === 0) return null;

    const adults = Array.from({ length: count }, (_, index) => entries[index]);
    const emptySlot = adults.findIndex((adult) => !adult);
    const contactName = getFullNameFormated(contact);
    const contactPosition = adults.findIndex(
      (adult) => adult && getFullNameFormated(adult) === contactName,
    );
    const labels = getBookingContactDisplaySpec(bookingResponse);

    return (
      <>
        {emptySlot >= 0 && contactPosition >= 0 && (
          <Strip
            smartKey="trip_booking_form_remove_from_traveler_list_button"
            Icon={MinusIcon}
            badgeColor={color.uiOrangeSecondary}
            text={
              labels?.removeAsTravelerLabel ||
              getText('trip_booking_form_remove_from_traveler_list')
            }
            onPress={() => {
              // The strip now offers the opposite.
              noteChangeUnderFinger();
              dispatch(setTraveler(contactPosition));
            }}
          />
        )}
        {emptySlot >= 0 && contactPosition < 0 && (
          <Strip
            smartKey="trip_booking_form_add_to_traveler_list_button"
            Icon={PlusIcon}
            badgeColor={color.uiBluePrimary}
            text={labels?.addAsTravelerLabel || getText('trip_booking_form_add_to_traveler_list')}
            onPress={() => {
              setPreFill(toTraveler(contact, bookingResponse));
              setIsVisible(true);
            }}
          />
        )}
        {/* It stays for as long as it takes to leave, when the strip has gone already. */}
        <TravelerFormDialog
          isVisible={isVisible}
          onCloseButtonPress={() => setIsVisible(false)}
          title={
            getBookingTravelerDisplay(bookingResponse)?.title?.label ||
            getText('trip_booking_form_traveler_details')
          }
          form={form}
          preFill={preFill}
          onSave={(values) => {
            travelerRefs.get(emptySlot)?.removeError();
            dispatch(setTraveler(emptySlot, values));
          }}
        />
      </>
    );
  },
);

interface StripProps {
  smartKey: string;
  Icon: ComponentType<PictureProps>;
  badgeColor: string;
  text: string;
  onPress: () => void;
}

const Strip = ({ smartKey, Icon, badgeColor, text, onPress }: StripProps) => (
  <ZNKTouchableWrapper smartKey={smartKey} onPress={onPress}>
    <View style={styles.strip}>
      <View style={[styles.badge, { backgroundColor: badgeColor }]}>
        <Icon width={20} height={20} accentColor={color.uiLightPrimary} />
      </View>
      <ZNKText style={styles.text}>{text}</ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiLightNeutral,
  },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  text: {
    ...typography.title2,
    ...typography.weightRegular,
    flexShrink: 1,
    marginLeft: spacing.s,
    color: color.uiDarkPrimary,
  },
});
