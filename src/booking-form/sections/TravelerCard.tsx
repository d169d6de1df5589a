import { type Ref, useState } from 'react';
import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import { getSalutationText } from '@/shared/forms/bookingFormUtils';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import { getBookingPickerAutoFill } from '../bookingResponseSelector';
import { getFullNameFormated, getTitle } from '../bookingTravelerSelector';
import { ProfileCard, type ProfileCardHandle } from '../ProfileCard';
import { type BookingResponseProps, withBookingResponse } from '../page/bookingContexts';
import { TravelerFormDialog } from '../TravelerFormDialog';
import { emptyEntryIcons, filledEntryIcons } from './entryIcons';
import { TravelerDetailSummary } from './TravelerDetailSummary';

interface TravelerCardProps extends BookingResponseProps {
  /** Before the traveler is entered. */
  cardTitle: string;
  modalTitle: string;
  required?: boolean;
  form: ViewDescriptionNode[];
  /** What the form opens with as long as nothing is stored. */
  preFill?: TravelerFormData;
  /** The traveler, once entered. */
  travelerData?: TravelerFormData;
  onSave: (values: TravelerFormData) => void;
  smartKey: string;
  ref: Ref<ProfileCardHandle>;
}

const getNameWithSalutation = (traveler: TravelerFormData) =>
  [getSalutationText(getTitle(traveler)), getFullNameFormated(traveler)?.trim()]
    .filter(Boolean)
    .join(' ');

/** One traveler. A press opens their form. */
export const TravelerCard = withBookingResponse(
  ({
    bookingResponse,
    cardTitle,
    modalTitle,
    required,
    form,
    preFill,
    travelerData,
    onSave,
    smartKey,
    ref,
  }: TravelerCardProps) => {
    const [isVisible, setIsVisible] = useState(false);
    return (
      <>
        <ProfileCard
          {...(travelerData ? filledEntryIcons : emptyEntryIcons)}
          ref={ref}
          smartKey={smartKey}
          title={(travelerData && getNameWithSalutation(travelerData)) || cardTitle}
          required={required && !travelerData}
          style={styles.card}
          onPress={() => setIsVisible(true)}
          renderBottomView={() => <TravelerDetailSummary travelerData={travelerData} />}
        />
        <TravelerFormDialog
          isVisible={isVisible}
          onCloseButtonPress={() => setIsVisible(false)}
          title={modalTitle}
          form={form}
          autofill={getBookingPickerAutoFill(bookingResponse)}
          preFill={travelerData ?? preFill}
          onSave={onSave}
        />
      </>
    );
  },
);

const styles = StyleSheet.create({ card: { marginBottom: appResources.spacing.s } });
