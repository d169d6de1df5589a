import type { ServiceError } from '@/shared/services/ServiceError';

/** How far a screen's loading has come. */
export interface LoadState<Result = unknown> {
  isLoading: boolean;
  isError: boolean;
  error?: ServiceError;
  /** What the latest successful run resolved with. */
  result?: Result;
  /** Repeats the failed run with its own arguments, whatever it is called with. */
  retry: (...ignored: unknown[]) => void;
}
