import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { EmptySearchPicture } from '@/insurance/shared/pictures/EmptySearchPicture';
import { getText } from '@/localisation/i18nFacade';

/** A search that no plan fits. Its button leads back to the form. */
export const NoPlansFound = () => (
  <InsuranceEmptyState
    Picture={EmptySearchPicture}
    title={getText('ins_plan_list_empty_search_form_message')}
    buttonLabel={getText('ins_plan_list_empty_search_form_button_text')}
  />
);
