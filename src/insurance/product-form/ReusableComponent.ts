import type { AlertInfo } from '@/form-kit/inputs/AlertInfoBox';
import type { HourMinute, SpecificDate, YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type {
  DATE_TYPE,
  DROPDOWN_TYPE,
  FILE_UPLOAD_TYPE,
  INPUT_FIELD_TYPE,
  REUSABLE_COMPONENT_TYPE,
} from './reusableComponentConstants';

export type ReusableComponentType = keyof typeof REUSABLE_COMPONENT_TYPE;

/** What can be chosen. The whole record is the answer, also what else the backend put into it. */
export interface ReusableComponentOption {
  label?: string;
  value: string | number;
  description?: string;
  /** Whether there is more to tell, in a dialog that a link beside the label opens. */
  hasExtended?: boolean;
  extendedLabel?: string;
  extendedDescription?: string;
}

/** Layout values, whose numbers may be written as texts. */
export type ServerStyle = Record<string, string | number>;

interface DropdownSettings {
  type?: keyof typeof DROPDOWN_TYPE;
  options?: ReusableComponentOption[];
  defaultValue?: ReusableComponentOption;
  isMultiline?: boolean;
  iconImageUrl?: string;
  alertComponent?: AlertInfo;
}

type Spacing = `${'margin' | 'padding'}${'Left' | 'Right' | 'Top' | 'Bottom'}`;

/** What `field` holds, by the kind of question. */
interface FieldSettings {
  TEXT: {
    type?: keyof typeof INPUT_FIELD_TYPE;
    defaultValue?: string;
    isMultiline?: boolean;
    /** Zero is no bound. */
    minChars?: number;
    maxChars?: number;
    regex?: string;
    regexErrorMessage?: string;
  };
  DROPDOWN: DropdownSettings;
  DROPDOWN_ALERT: DropdownSettings;
  DROPDOWN_NESTED: {
    type?: 'TRAY' | 'PAGE';
    options?: ReusableComponentOption[];
    defaultValue?: ReusableComponentOption;
    isMultiline?: boolean;
    /** By the value of an option: the values that other components take with it, by their ids. */
    nestedValue?: Record<string, Record<string, unknown>>;
  };
  DROPDOWN_COUNTRIES: {
    countryListId?: string;
    defaultValue?: ReusableComponentOption;
    isMultiline?: boolean;
  };
  CHECKBOX: {
    options?: ReusableComponentOption[];
    defaultValue?: ReusableComponentOption[];
    /** Zero is no bound. */
    minSelected?: number;
    maxSelected?: number;
  };
  RADIO: { options?: ReusableComponentOption[]; defaultValue?: ReusableComponentOption };
  /** The code of an airport. */
  AIRPORT: { defaultValue?: string };
  DATE: {
    type?: keyof typeof DATE_TYPE;
    defaultValue?: YearMonthDay;
    minDate?: YearMonthDay;
    maxDate?: YearMonthDay;
  };
  TIME: { defaultValue?: HourMinute; minTime?: HourMinute; maxTime?: HourMinute };
  DATE_TIME: {
    defaultValue?: SpecificDate;
    minDateTime?: SpecificDate;
    maxDateTime?: SpecificDate;
  };
  FILE: { type?: keyof typeof FILE_UPLOAD_TYPE; maxFiles?: number; fileSize?: number };
  /** The code has its plus. */
  PHONENUMBER: { defaultCountryCode?: string; defaultPhoneNumber?: string };
  LABEL: {
    labelValue?: string;
    fontSize?: string;
    color?: string;
    backgroundColor?: string;
  } & { [spacing in Spacing]?: string };
  TRAVELER: {
    /** Adults, children, infants. */
    defaultValues?: number[];
    iconImageUrl?: string;
    minAdult?: number | string;
    minChild?: number | string;
    minInfant?: number | string;
    /** Zero leaves the kind out; otherwise only the total is bound. */
    maxAdult?: number;
    maxChild?: number;
    maxInfant?: number;
    maxTotal?: number;
  };
  TRAVEL_DATE: {
    type?: keyof typeof DATE_TYPE;
    departureDefaultValue?: YearMonthDay;
    returnDefaultValue?: YearMonthDay;
    minDepartureDate?: YearMonthDay;
    maxDepartureDate?: YearMonthDay;
    maxReturnDate?: YearMonthDay;
    departureDateTitle?: string;
    returnDateTitle?: string;
    departureDateHelperText?: string;
    returnDateHelperText?: string;
    departureIconImageUrl?: string;
    returnIconImageUrl?: string;
    returnAlertComponent?: AlertInfo;
  };
}

interface Question {
  /** Names the field and its answer. */
  id: string;
  title?: string;
  isMandatory?: boolean;
  /** The line under the field. */
  microcopy?: string;
  /** Left out, the field can't be changed. */
  isEnabled?: boolean;
  style?: ServerStyle;
  /** The look of the input. */
  variant?: string;
  /** The line under a count of travellers. */
  helperText?: string;
  /** Above a calendar. */
  alertInfo?: AlertInfo;
}

/** One question of a form, as the backend describes it. */
export type ReusableComponent = {
  [Type in ReusableComponentType]: Question & { fieldType: Type; field?: FieldSettings[Type] };
}[ReusableComponentType];

/** What the field of a question gets of it. */
export type FieldTypeProps<Type extends ReusableComponentType> = Question & {
  field: FieldSettings[Type];
};
