import type { Ref } from 'react';
import type { AutofillController } from '@/platform/viewDescription/types';
import { SuggestionRows } from './SuggestionRows';
import { useSuggestions } from './useSuggestions';

interface AutofillSuggestionListProps {
  ref?: Ref<AutofillController>;
}

/** The suggestions for a form, in a place that the owner chooses. */
export const AutofillSuggestionList = ({ ref }: AutofillSuggestionListProps) => (
  <SuggestionRows {...useSuggestions(ref)} />
);
