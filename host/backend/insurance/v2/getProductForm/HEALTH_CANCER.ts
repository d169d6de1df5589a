/*
 * Answers with the questions for cancer cover: who is insured, their birthday and whether they
 * smoke. A `no-plans` customer gets no questions, though the information text and the consent form
 * are still sent.
 */
import { sample } from '@host/sample';
import type { ProductFormData } from '@/insurance/product-form/productFormActions';
import { askBirthday, askChoice, healthConsent } from '../../lifeQuestions';

export default sample<{ answer: ProductFormData }>(({ customer }) => ({
  components:
    customer === 'no-plans'
      ? []
      : [
          askChoice('insured', 'Who is to be insured?', { SELF: 'Me', SPOUSE: 'My spouse' }),
          askBirthday('Date of Birth of the Insured Person'),
          askChoice('smoker', 'Do they smoke?', { NO: 'No', YES: 'Yes' }),
        ],
  informationText: 'Who had cancer before can’t be insured.',
  consentForm: healthConsent,
}));
