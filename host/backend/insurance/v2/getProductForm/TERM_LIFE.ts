/*
 * Answers with a birthday and an occupation question, and unlike the health forms it sends no
 * `consentForm`.
 */
import { sample } from '@host/sample';
import type { ProductFormData } from '@/insurance/product-form/productFormActions';
import { askBirthday, askChoice, occupations } from '../../lifeQuestions';

export default sample<{ answer: ProductFormData }>(() => ({
  components: [askBirthday(), askChoice('occupation', 'Occupation', occupations)],
  informationText: 'The price depends on your age and on your work.',
}));
