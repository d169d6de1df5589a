/*
 * Answers each customer alike with two questions, the relationship and the birthday, plus a
 * waiting-period text and the health consent that the cancer form also uses.
 */
import { sample } from '@host/sample';
import type { ProductFormData } from '@/insurance/product-form/productFormActions';
import { askBirthday, askChoice, healthConsent } from '../../lifeQuestions';

export default sample<{ answer: ProductFormData }>(() => ({
  components: [
    askChoice('relationship', 'Who is to be insured?', {
      SELF: 'Me',
      SPOUSE: 'My spouse',
      PARENT: 'My father or my mother',
    }),
    askBirthday(),
  ],
  informationText: 'The cover begins 30 days after the first payment.',
  consentForm: healthConsent,
}));
