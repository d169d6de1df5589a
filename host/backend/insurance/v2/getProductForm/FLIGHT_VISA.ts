import { dayAsRecord, sample } from '@host/sample';
import type { ProductFormData } from '@/insurance/product-form/productFormActions';
import { countries } from '../../countries';

/** There is nothing to ask of a customer for whom there is no cover. */
export default sample<{ answer: ProductFormData }>(({ customer }) => ({
  components:
    customer === 'no-plans'
      ? []
      : [
          {
            id: 'destination',
            title: 'Country of the Visa',
            fieldType: 'DROPDOWN',
            isMandatory: true,
            isEnabled: true,
            field: {
              type: 'PAGE',
              options: countries.map(({ value, label = '' }) => ({ value, label })),
            },
          },
          {
            id: 'travelDates',
            title: 'Travel Dates',
            fieldType: 'TRAVEL_DATE',
            isMandatory: true,
            isEnabled: true,
            field: {
              type: 'CALENDAR',
              departureDateTitle: 'Departure',
              returnDateTitle: 'Return',
              minDepartureDate: dayAsRecord(14),
              maxDepartureDate: dayAsRecord(180),
              maxReturnDate: dayAsRecord(240),
              departureDateHelperText: 'At least two weeks ahead, so that the visa can be decided.',
            },
          },
          {
            id: 'travelers',
            title: 'Travelers',
            fieldType: 'TRAVELER',
            isMandatory: true,
            field: {
              defaultValues: [1, 0, 0],
              minAdult: '1',
              maxAdult: 6,
              maxChild: 4,
              maxInfant: 2,
              maxTotal: 8,
            },
          },
        ],
}));
