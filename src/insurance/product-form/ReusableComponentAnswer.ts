import type { PhoneNumber } from '@/insurance/product-form/fields/phoneNumber/PhoneNumberInput';
import type { UploadedPhoto } from '@/insurance/shared/photos/photoUpload';
import type { HourMinute, SpecificDate, YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { ReusableComponentOption, ReusableComponentType } from './ReusableComponent';

/** The answer to one question: one of the later members is there, by its type. */
export interface ReusableComponentAnswer {
  /** Both are those of the question. */
  id: string;
  title?: string;
  type: ReusableComponentType;
  inputFieldAnswer?: string;
  dropdownAnswer?: ReusableComponentOption;
  radioAnswer?: ReusableComponentOption;
  checkboxAnswer?: ReusableComponentOption[];
  dateAnswer?: YearMonthDay;
  timeAnswer?: HourMinute;
  dateTimeAnswer?: SpecificDate;
  fileAnswer?: UploadedPhoto[];
  phoneNumberAnswer?: PhoneNumber;
  /** The code of an airport. */
  airportAnswer?: string;
  /** Adults, children, infants. */
  travelerAnswer?: number[];
  /** The departure and, of a round trip, the return. */
  travelDateAnswer?: YearMonthDay[];
}
