/*
 * Answers with the additional questions for the products in the request. One product name is
 * enough to get both questions, and an empty or missing list gets none. The names themselves are
 * not looked at.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { AdditionalDataDisplay } from '@/insurance/add-ons/answers/additionalData';
import type { AdditionalDataForm } from '@/insurance/add-ons/answers/InsuranceAdditionalDataAddon';
import type { ReusableComponent } from '@/insurance/product-form/ReusableComponent';

interface AdditionalData {
  data: AdditionalDataDisplay;
  answer: AdditionalDataForm;
}

/**
 * Both must be answered. The date ends at dayAsRecord(0), so that no birthday lies in the future.
 */
const questions: ReusableComponent[] = [
  {
    id: 'dateOfBirth',
    fieldType: 'DATE',
    title: 'Date of birth',
    isMandatory: true,
    isEnabled: true,
    field: { type: 'DEFAULT', maxDate: dayAsRecord(0) },
  },
  {
    id: 'occupation',
    fieldType: 'TEXT',
    title: 'Occupation',
    microcopy: 'As in your contract of employment',
    isMandatory: true,
    isEnabled: true,
    field: {},
  },
];

/** Only insurers of a product have questions. */
export default sample<AdditionalData>(({ data: { productNames = [] } }) => ({
  components: productNames.length > 0 ? questions : [],
}));
