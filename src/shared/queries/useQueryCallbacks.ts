import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useLatest } from '@/platform/useLatest';

export interface QueryCallbacks<Data> {
  onSuccess?: (data: Data) => void;
  onError?: (error: Error) => void;
  /** After either; without data after a failure. */
  onSettled?: (data: Data | undefined) => void;
}

/**
 * Tells a component of each answer that comes while it is there, and at once of one that came before and
 * is still fresh. Of an answer that is being asked for anew it tells when the new one is there.
 */
export function useQueryCallbacks<Data>(
  query: UseQueryResult<Data>,
  callbacks: QueryCallbacks<Data>,
): void {
  const { data, error, dataUpdatedAt, errorUpdatedAt, isFetchedAfterMount } = query;
  const latest = useLatest({ data, error, isFetchedAfterMount, callbacks });
  const isStillFresh = query.isEnabled && !query.isFetching;
  // What a page starts with is no answer, and has no time.
  const isAnswered = query.isSuccess && dataUpdatedAt > 0 && (isFetchedAfterMount || isStillFresh);
  const toldAnswer = useRef(0);

  useEffect(() => {
    if (toldAnswer.current === dataUpdatedAt) return;
    toldAnswer.current = isAnswered ? dataUpdatedAt : 0;
    const { data: answer, callbacks: listeners } = latest.current;
    if (!isAnswered || answer === undefined) return;
    listeners.onSuccess?.(answer);
    listeners.onSettled?.(answer);
  }, [dataUpdatedAt, isAnswered, latest]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each failure has a time of its own.
  useEffect(() => {
    const { error: failure, isFetchedAfterMount: isNew, callbacks: listeners } = latest.current;
    if (!isNew || !failure) return;
    listeners.onError?.(failure);
    listeners.onSettled?.(undefined);
  }, [errorUpdatedAt]);
}
