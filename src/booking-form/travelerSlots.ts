import type { TextKey } from '@/localisation/i18nFacade';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import {
  setBookingAdultTraveler,
  setBookingChildTraveler,
  setBookingInfantTraveler,
} from '@/shared/store/bookingActions';
import type { TravelerEntries } from '@/shared/store/stdBookingReducer';
import { getBookingTraveler } from './bookingDataSelector';
import { TRAVELER_TYPE, type TravelerType } from './bookingFormConstants';
import type {
  BookingDataType,
  BookingPageResponse,
  EntryDisplay,
  PreFillSpec,
} from './bookingRecords';
import {
  getBookingTravelerDisplay,
  getBookingTravelerForm,
  getBookingTravelerPreFill,
} from './bookingResponseSelector';
import { getFullNameFormated } from './bookingTravelerSelector';

/** In the order of the page. */
const KINDS = [
  {
    type: TRAVELER_TYPE.ADULT,
    count: 'adultCount',
    form: 'adultForm',
    displays: 'adultTravelerDisplayData',
    entries: 'adultFormData',
    setTraveler: setBookingAdultTraveler,
  },
  {
    type: TRAVELER_TYPE.CHILD,
    count: 'childCount',
    form: 'childForm',
    displays: 'childTravelerDisplayData',
    entries: 'childFormData',
    setTraveler: setBookingChildTraveler,
  },
  {
    type: TRAVELER_TYPE.INFANT,
    count: 'infantCount',
    form: 'infantForm',
    displays: 'infantTravelerDisplayData',
    entries: 'infantFormData',
    setTraveler: setBookingInfantTraveler,
  },
] as const;

/** The travelers of one type. What is in a list stands at the place of its traveler within the type. */
export interface TravelerGroup {
  type: TravelerType;
  /** How many have to be filled in. */
  count: number;
  /** Where the first of them stands among all travelers. */
  firstPosition: number;
  form: ViewDescriptionNode[];
  /** One for each card. */
  displays: EntryDisplay[];
  preFills: PreFillSpec[];
  /** What has been stored; places may be empty or missing. */
  entries: TravelerEntries;
  /** Makes the action that stores a traveler, or empties the place. */
  setTraveler: (typeof KINDS)[number]['setTraveler'];
}

/** Missing or unreadable counts are 0. */
const readCount = (count?: number | string) => Number.parseInt(String(count), 10) || 0;

/** Nobody could go on whose traveler has no card. */
const fillUp = (displays: EntryDisplay[] = [], count: number): EntryDisplay[] =>
  Array.from({ length: Math.max(displays.length, count) }, (_, index) => displays[index] ?? {});

/** Adults, children and infants, as the server asks for them. */
export function listTravelerGroups(
  response: BookingPageResponse,
  data: BookingDataType,
): TravelerGroup[] {
  const formSpec = getBookingTravelerForm(response);
  const preFillSpecs = getBookingTravelerPreFill(response)?.preFillSpecs ?? [];
  let firstPosition = 0;
  return KINDS.map(({ type, setTraveler, ...fields }) => {
    const count = readCount(formSpec?.[fields.count]);
    const group = {
      type,
      count,
      firstPosition,
      form: formSpec?.[fields.form] ?? [],
      displays: fillUp(getBookingTravelerDisplay(response)?.[fields.displays], count),
      preFills: preFillSpecs.slice(firstPosition, firstPosition + count),
      entries: getBookingTraveler(data)[fields.entries],
      setTraveler,
    };
    firstPosition += count;
    return group;
  });
}

interface TravelerFault {
  /** Among all travelers. */
  position: number;
  text: TextKey;
}

/** The first traveler who isn't filled in or, when all are, who bears the name of an earlier one. */
export function findTravelerFault(
  response: BookingPageResponse,
  data: BookingDataType,
): TravelerFault | undefined {
  const travelers = listTravelerGroups(response, data).flatMap(({ count, entries }) =>
    Array.from({ length: count }, (_, index) => entries[index]),
  );
  const empty = travelers.findIndex((traveler) => !traveler);
  if (empty >= 0) {
    return { position: empty, text: 'trip_booking_form_error_fill_traveler_details' };
  }
  const names = travelers.map((traveler) => getFullNameFormated(traveler)?.trim());
  const namesake = names
    .map((name, index) => (name ? names.indexOf(name, index + 1) : -1))
    .find((position) => position >= 0);
  return namesake === undefined
    ? undefined
    : { position: namesake, text: 'trip_booking_form_error_double_passenger_name' };
}
