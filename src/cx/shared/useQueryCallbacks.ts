import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useLatest } from '@/platform/useLatest';

export interface QueryCallbacks<Data> {
  onSuccess?: (data: Data) => void;
  onError?: (error: Error) => void;
  /** After either; without data after a failure. */
  onSettled?: (data: Data | undefined) => void;
}

/** Tells a component of each answer that comes while it is there, but not of one that was cached before. */
export function useQueryCallbacks<Data>(
  { data, error, dataUpdatedAt, errorUpdatedAt }: UseQueryResult<Data>,
  callbacks: QueryCallbacks<Data>,
): void {
  const latest = useLatest({ data, error, callbacks });
  const seen = useRef({ dataUpdatedAt, errorUpdatedAt });

  useEffect(() => {
    if (seen.current.dataUpdatedAt === dataUpdatedAt) return;
    seen.current.dataUpdatedAt = dataUpdatedAt;
    const { data: answer, callbacks: listeners } = latest.current;
    if (answer === undefined) return;
    listeners.onSuccess?.(answer);
    listeners.onSettled?.(answer);
  }, [dataUpdatedAt, latest]);

  useEffect(() => {
    if (seen.current.errorUpdatedAt === errorUpdatedAt) return;
    seen.current.errorUpdatedAt = errorUpdatedAt;
    const { error: failure, callbacks: listeners } = latest.current;
    if (!failure) return;
    listeners.onError?.(failure);
    listeners.onSettled?.(undefined);
  }, [errorUpdatedAt, latest]);
}
