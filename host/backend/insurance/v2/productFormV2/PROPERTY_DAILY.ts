/*
 * Answers with the fixed choices of a home insurance form: how the building is used, what of it is
 * covered, and the texts beside them. Neither the request nor the customer changes the answer.
 * PROPERTY_PROTECT exports this same handler, so an edit here reaches both products.
 */
import { sample } from '@host/sample';
import type { PropertyProductForm } from '@/insurance/property/propertySearch';

export default sample<{ answer: PropertyProductForm }>(() => ({
  citizenDescription:
    'This insurance is for citizens of Indonesia and for foreigners with a residence permit.',
  buildingUsages: [
    { value: 'HOUSE', label: 'House' },
    { value: 'APARTMENT', label: 'Apartment' },
    { value: 'SHOP_HOUSE', label: 'House with a shop' },
  ],
  buildingCoverages: [
    { value: 'BUILDING', label: 'Building' },
    { value: 'CONTENT', label: 'Contents' },
    { value: 'BUILDING_CONTENT', label: 'Building and contents' },
  ],
  countryId: 'ID',
  coveragePeriodDescription: 'Your home is insured for one year from this day.',
}));
