import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { AutofillController } from '@/platform/viewDescription/types';
import { filterData } from './filterData';
import type { AutofillItem, SuggestionConfig } from './types';

interface Shown {
  config: SuggestionConfig;
  keyword: string;
}

const NOTHING: Shown = { config: {}, keyword: '' };

/** A form may also hold a number in the field that is typed into. */
const textOf = (keyword: unknown) => String(keyword ?? '');

/** The suggestions that a form asks to show, those that match what is typed. */
export function useSuggestions(ref?: Ref<AutofillController>) {
  const [{ config, keyword }, setShown] = useState(NOTHING);
  const isVisible = useRef(false);
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reset.current), []);

  useImperativeHandle(
    ref,
    () => ({
      show(newConfig, initialKeyword) {
        isVisible.current = true;
        setShown({ config: newConfig, keyword: textOf(initialKeyword) });
      },
      close() {
        isVisible.current = false;
        // The next field may bring its own suggestions at once: these then make way without a gap.
        clearTimeout(reset.current);
        reset.current = setTimeout(() => {
          if (!isVisible.current) setShown(NOTHING);
        });
      },
      setKeyword(newKeyword) {
        if (isVisible.current) {
          setShown((shown) => ({ ...shown, keyword: textOf(newKeyword) }));
        }
      },
    }),
    [],
  );

  const { data, onItemPress, ...listProps } = config;
  return {
    listProps,
    keyword,
    suggestions: filterData((Array.isArray(data) ? data : []) as AutofillItem[], keyword),
    onItemPress: onItemPress as ((item: AutofillItem) => void) | undefined,
  };
}

export type Suggestions = ReturnType<typeof useSuggestions>;
