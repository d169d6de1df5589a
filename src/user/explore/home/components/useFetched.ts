import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useLoad } from '@/shared/pageState/useLoad';
import type { AppDispatch } from '@/shared/store/createAppStore';

/** Fetches once, when a page appears, what that can't be drawn without. */
export function useFetched<Content>(fetchContent: (dispatch: AppDispatch) => Promise<Content>) {
  const dispatch = useDispatch<AppDispatch>();
  const { result, isError, trigger } = useLoad(() => fetchContent(dispatch));
  useEffect(() => {
    trigger().catch(() => {
      // The page tells of it.
    });
  }, [trigger]);
  return { content: result, isError };
}
