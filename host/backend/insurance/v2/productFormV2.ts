/*
 * Leaves the whole answer to `readProductForm`, as the forms differ by product.
 */
import { sample } from '@host/sample';
import type { SearchFormRequest } from '@/insurance/shared/searchFormRequest';
import { readProductForm } from '../readProductForm';

interface SearchForm {
  data: SearchFormRequest;
  answer: object;
}

export default sample<SearchForm>(readProductForm);
