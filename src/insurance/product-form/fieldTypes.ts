import type { ComponentType } from 'react';
import { AirportField } from './fields/airport/AirportField';
import { CheckboxListField } from './fields/choice/CheckboxListField';
import { RadioField } from './fields/choice/RadioField';
import { DateField } from './fields/date/DateField';
import { DateTimeField } from './fields/date/DateTimeField';
import { TimeField } from './fields/date/TimeField';
import { CountriesDropdownField } from './fields/dropdown/CountriesDropdownField';
import { DropdownField } from './fields/dropdown/DropdownField';
import { NestedDropdownField } from './fields/dropdown/NestedDropdownField';
import { LabelField } from './fields/LabelField';
import { PhoneNumberField } from './fields/phoneNumber/PhoneNumberField';
import { TextField } from './fields/TextField';
import { TravelDateField } from './fields/travel/TravelDateField';
import { TravelerField } from './fields/travel/TravelerField';
import { FileField } from './fields/upload/FileField';
import { createUploadItem, type UploadItem } from './fields/upload/UploadItem';
import type { FieldTypeProps, ReusableComponentType } from './ReusableComponent';
import type { ReusableComponentAnswer } from './ReusableComponentAnswer';

interface FieldType<Type extends ReusableComponentType> {
  Field: ComponentType<FieldTypeProps<Type>>;
  /** The member of an answer that holds the field's value. A label has none. */
  answer?: Exclude<keyof ReusableComponentAnswer, 'id' | 'title' | 'type'>;
  /** Where the answer isn't simply the value. */
  toAnswer?: (value: never) => unknown;
  toValue?: (answer: never) => unknown;
}

/** How each kind of question is asked, and where its answer goes. */
export const fieldTypes: { [Type in ReusableComponentType]: FieldType<Type> } = {
  TEXT: { Field: TextField, answer: 'inputFieldAnswer' },
  DROPDOWN: { Field: DropdownField, answer: 'dropdownAnswer' },
  DROPDOWN_ALERT: { Field: DropdownField, answer: 'dropdownAnswer' },
  DROPDOWN_NESTED: { Field: NestedDropdownField, answer: 'dropdownAnswer' },
  DROPDOWN_COUNTRIES: { Field: CountriesDropdownField, answer: 'dropdownAnswer' },
  CHECKBOX: { Field: CheckboxListField, answer: 'checkboxAnswer' },
  RADIO: { Field: RadioField, answer: 'radioAnswer' },
  AIRPORT: { Field: AirportField, answer: 'airportAnswer' },
  DATE: { Field: DateField, answer: 'dateAnswer' },
  TIME: { Field: TimeField, answer: 'timeAnswer' },
  DATE_TIME: { Field: DateTimeField, answer: 'dateTimeAnswer' },
  FILE: {
    Field: FileField,
    answer: 'fileAnswer',
    toAnswer: (items: UploadItem[]) => items.map(({ photo }) => photo),
    toValue: (photos: UploadItem['photo'][]) => photos.map((photo) => createUploadItem({ photo })),
  },
  PHONENUMBER: { Field: PhoneNumberField, answer: 'phoneNumberAnswer' },
  LABEL: { Field: LabelField },
  TRAVELER: { Field: TravelerField, answer: 'travelerAnswer' },
  TRAVEL_DATE: { Field: TravelDateField, answer: 'travelDateAnswer' },
};
