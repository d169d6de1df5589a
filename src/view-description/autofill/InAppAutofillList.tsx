import type { Ref } from 'react';
import type { AutofillController } from '@/platform/viewDescription/types';
import { KeyboardAccessoryContainer } from '../KeyboardAccessoryContainer';
import { SuggestionRows } from './SuggestionRows';
import { useSuggestions } from './useSuggestions';

interface InAppAutofillListProps {
  /** Whether the form lies in a modal window. */
  isInModal?: boolean;
  ref?: Ref<AutofillController>;
}

function AutofillList({ isInModal = false, ref }: InAppAutofillListProps) {
  const shown = useSuggestions(ref);
  return (
    <KeyboardAccessoryContainer
      isInModal={isInModal}
      bumperHeight={shown.suggestions.length > 0 ? undefined : 0}
    >
      <SuggestionRows {...shown} />
    </KeyboardAccessoryContainer>
  );
}

interface MountedList extends AutofillController {
  /** Whoever mounts a list puts its handle here. */
  instance: AutofillController | null;
}

const mountedList: MountedList = {
  instance: null,
  show: (...args) => InAppAutofillList.instance?.show(...args),
  close: () => InAppAutofillList.instance?.close(),
  setKeyword: (keyword) => InAppAutofillList.instance?.setKeyword(keyword),
};

/** Suggestions above the keyboard. Forms reach the list that is mounted through the component itself. */
export const InAppAutofillList = Object.assign(AutofillList, mountedList);
