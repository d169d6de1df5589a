import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';

export interface QueryCallbacks<Data> {
  onSuccess?: (data: Data) => void;
  onError?: (error: Error) => void;
  /** After either; without data after a failure. */
  onSettled?: (data: Data | undefined) => void;
}

/** Tells a component of each answer that comes while it is there, but not of one that was cached before. */
export function useQueryCallbacks<Data>(
  { data, error, dataUpdatedAt, errorUpdatedAt, isFetchedAfterMount }: UseQueryResult<Data>,
  callbacks: QueryCallbacks<Data>,
): void {
  const latest = useLatest({ data, error, isFetchedAfterMount, callbacks });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer has a time of its own.
  useEffect(() => {
    const { data: answer, isFetchedAfterMount: isNew, callbacks: listeners } = latest.current;
    if (!isNew || answer === undefined) return;
    listeners.onSuccess?.(answer);
    listeners.onSettled?.(answer);
  }, [dataUpdatedAt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: and so has each failure.
  useEffect(() => {
    const { error: failure, isFetchedAfterMount: isNew, callbacks: listeners } = latest.current;
    if (!isNew || !failure) return;
    listeners.onError?.(failure);
    listeners.onSettled?.(undefined);
  }, [errorUpdatedAt]);
}
