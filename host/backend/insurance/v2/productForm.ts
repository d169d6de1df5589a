/*
 * Describes the hotel insurance form as data: one `FORM` whose children are the fields, each
 * naming the component that shows it. The product type of the request is sent back unchanged.
 * Country and check-in date must be filled in, while nights and rooms start at 1 and so need no
 * such rule.
 */
import { dayAsRecord, sample } from '@host/sample';
import type {
  HotelFormRequest,
  HotelProductFormData,
} from '@/insurance/product-form/hotel/hotelFormActions';

interface ProductForm {
  data: HotelFormRequest;
  answer: HotelProductFormData;
}

/**
 * A list, since `validations` takes several rules for a field.
 */
const required = (message: string) => [{ type: 'required', message }];

/**
 * Options from 1 to `last`, with a plural from the second on: `counts(14, 'night')` runs from "1
 * night" to "14 nights". The values are strings, so a `defaultValue` has to be one too.
 */
const counts = (last: number, unit: string) =>
  Array.from({ length: last }, (_, index) => ({
    value: `${index + 1}`,
    label: `${index + 1} ${unit}${index ? 's' : ''}`,
  }));

export default sample<ProductForm>(({ data: { productType } }) => ({
  productType,
  productForm: [
    {
      id: 'hotelForm',
      componentName: 'SimpleForm',
      type: 'FORM',
      styleSheet: { paddingHorizontal: 16, paddingVertical: 24 },
      children: [
        {
          id: 'destinationCountry',
          componentName: 'SelectField',
          type: 'FIELD',
          title: 'Country of the Hotel',
          buttonText: 'Save',
          primaryButtonText: '',
          options: [
            { value: 'ID', label: 'Indonesia' },
            { value: 'JP', label: 'Japan' },
            { value: 'SG', label: 'Singapore' },
            { value: 'TH', label: 'Thailand' },
          ],
          validations: required('Please choose a country'),
        },
        {
          id: 'checkInDate',
          componentName: 'DateField',
          type: 'FIELD',
          label: 'Check-in Date',
          minDate: dayAsRecord(1),
          maxDate: dayAsRecord(365),
          validations: required('Please choose a day'),
        },
        {
          id: 'numOfNights',
          componentName: 'SelectField',
          type: 'FIELD',
          title: 'Nights',
          buttonText: 'Save',
          primaryButtonText: '',
          options: counts(14, 'night'),
          defaultValue: '1',
        },
        {
          id: 'numOfRooms',
          componentName: 'SelectField',
          type: 'FIELD',
          title: 'Rooms',
          buttonText: 'Save',
          primaryButtonText: '',
          options: counts(8, 'room'),
          defaultValue: '1',
        },
      ],
    },
  ],
}));
