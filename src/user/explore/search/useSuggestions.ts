import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useRestingValue } from '@/shared/queries/useRestingValue';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { actionSearchAutoSuggest } from '@/user/explore/article/articleActions';
import type { SearchSuggestion } from '@/user/explore/article/articleFeed';

/** Milliseconds for which nobody types before the backend is asked. */
const TYPING_REST = 500;

/**
 * What the backend suggests for a text, which is undefined until somebody types. The latest suggestions stay until
 * others are there, also when a request fails.
 */
export function useSuggestions(
  text: string | undefined,
  onArrive: (text: string, suggestions: SearchSuggestion[]) => void,
): SearchSuggestion[] {
  const dispatch = useDispatch<AppDispatch>();
  const restingText = useRestingValue(text, TYPING_REST);
  const [suggestions, setSuggestions] = useState<SearchSuggestion[]>([]);
  const report = useEffectEvent(onArrive);

  useEffect(() => {
    if (restingText === undefined) return;
    let isLatest = true;
    dispatch(actionSearchAutoSuggest(restingText)).then(
      (answer) => {
        if (!isLatest || !answer?.suggestions) return;
        report(restingText, answer.suggestions);
        setSuggestions(answer.suggestions);
      },
      () => {
        // Nobody waits for them.
      },
    );
    return () => {
      isLatest = false;
    };
  }, [restingText, dispatch]);

  return suggestions;
}
