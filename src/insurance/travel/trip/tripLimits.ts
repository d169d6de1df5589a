import { dateUtils } from '@/shared/dates/dateUtils';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { TravelForms, TravelLimits } from '../travelForms';
import type { CoverageAreaName, CoverageTypeName } from '../travelSearch';

/** What was chosen of the cover. */
export interface Coverage {
  type?: CoverageTypeName;
  /** Of a single trip. */
  area?: CoverageAreaName;
}

/** Where the backend sets no limit of its own. */
const DAYS_AHEAD = 30;
const DAYS_AWAY = 30;
const TRAVELERS = 7;

function findLimits(
  { singleTrip, annualTrip }: TravelForms,
  { type, area }: Coverage,
): TravelLimits {
  if (type === 'FLIGHT_ANNUAL') return annualTrip ?? {};
  if (type !== 'FLIGHT_SINGLE_TRIP') return {};
  return (
    (area === 'INTERNATIONAL' && singleTrip?.international) ||
    (area === 'DOMESTIC' && singleTrip?.domestic) ||
    {}
  );
}

export function getTripLimits(forms: TravelForms, coverage: Coverage) {
  const {
    maxDepartureDate,
    maxCoverageDurationDays = DAYS_AWAY,
    maxNumOfInsured = TRAVELERS,
  } = findLimits(forms, coverage);
  return {
    latestStart: yearMonthDayToDate(maxDepartureDate) ?? dateUtils.getDaysFromNow(DAYS_AHEAD),
    /** How many days after its start a single trip may end. */
    daysToEnd: maxCoverageDurationDays - 1,
    mostTravelers: maxNumOfInsured,
  };
}

/** The end that goes with a new start: that of a year follows from it, that of a trip goes once it is out of reach. */
export function fitEnd(
  start: Date,
  end: Date | undefined,
  type: CoverageTypeName | undefined,
  daysToEnd: number,
): Date | undefined {
  if (type === 'FLIGHT_ANNUAL') return dateUtils.addYears(start, 1);
  if (type !== 'FLIGHT_SINGLE_TRIP' || !end) return end;
  const days = dateUtils.differenceInCalendarDays(end, start);
  return days >= 0 && days <= daysToEnd ? end : undefined;
}
