import { useRef } from 'react';
import type { AutofillController } from '@/platform/viewDescription/types';
import { useVintrelNativeCall } from '@/shared/embedded/useVintrelNativeCall';
import { useVintrelRoot } from '@/shared/embedded/useVintrelRoot';
import { vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';
import { AutofillSuggestionList } from './autofill/AutofillSuggestionList';

interface ZNKAutofillListProps {
  rootTag: number;
}

/** The suggestions for a form of the host, in a place that the host chooses. */
export function ZNKAutofillList({ rootTag }: ZNKAutofillListProps) {
  useVintrelRoot(rootTag);
  const list = useRef<AutofillController>(null);

  useVintrelNativeCall(rootTag, {
    show: {
      action({ autoFillList, initialKeyword }) {
        const data = JSON.parse(autoFillList as string);
        const onItemPress = (item: object) =>
          vintrelEventNotifier.onNotify(rootTag, null, 'selected', item);
        list.current?.show({ data, onItemPress }, initialKeyword);
      },
    },
    setKeyword: { action: ({ value }) => list.current?.setKeyword(value) },
    close: { action: () => list.current?.close() },
  });

  return <AutofillSuggestionList ref={list} />;
}
