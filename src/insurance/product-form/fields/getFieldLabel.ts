import { getText } from '@/localisation/i18nFacade';

interface Labelled {
  title?: string;
  isMandatory?: boolean;
}

/** The title, which says where a question can be left open. */
export const getFieldLabel = ({ title = '', isMandatory }: Labelled): string =>
  isMandatory ? title : `${title} ${getText('ins_reusable_component_optional_label')}`;
