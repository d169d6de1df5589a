import { useDispatch } from 'react-redux';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import type { TravelerType } from '../bookingFormConstants';
import { type BookingRefs, withBookingRefs } from '../page/bookingContexts';
import type { TravelerGroup } from '../travelerSlots';
import { TravelerCard } from './TravelerCard';

const CARD_TITLES: Record<TravelerType, TextKey> = {
  ADULT: 'trip_booking_form_adult_traveler_no',
  CHILD: 'trip_booking_form_child_traveler_no',
  INFANT: 'trip_booking_form_infant_traveler_no',
};

/** A card for each traveler of one type. */
export const TravelerTypeList = withBookingRefs(
  ({
    type,
    firstPosition,
    form,
    displays,
    preFills,
    entries,
    setTraveler,
    travelerRefs,
  }: TravelerGroup & BookingRefs) => {
    const dispatch = useDispatch();
    return displays.map(({ label, dialogTitle, required }, index) => {
      const position = firstPosition + index;
      return (
        <TravelerCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a traveler is told by the place alone.
          key={index}
          ref={travelerRefs.refTo(position)}
          smartKey={`trip_booking_form_${type.toLowerCase()}_form_button`}
          cardTitle={label || getText(CARD_TITLES[type], { no: index + 1 })}
          modalTitle={dialogTitle || getText('trip_booking_form_traveler_detail_dialog_title')}
          required={required}
          form={form}
          preFill={preFills[index]?.preFillData}
          travelerData={entries[index]}
          onSave={(values) => {
            travelerRefs.get(position)?.removeError();
            dispatch(setTraveler(index, values));
          }}
        />
      );
    });
  },
);
