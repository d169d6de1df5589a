import type { LoadState } from './LoadState';
import { type Operation, useFollowedOperation, useOperationState } from './useOperationState';

/** The load state of a screen, with the means to have its operations drive it. */
export function useLoadState<Result>() {
  const { runs, current, result, follow } = useOperationState<string | undefined>();
  const load: LoadState<Result> = {
    isLoading: runs.some((run) => run.isLoading),
    isError: current?.isError ?? false,
    error: current?.error,
    result: result as Result | undefined,
    retry: () => current?.retry(),
    getLoadingByKey: (key) => runs.some((run) => run.mark === key && run.isLoading),
    getErrorByKey: (key) => runs.find((run) => run.mark === key && run.isError)?.error,
  };
  return { load, follow };
}

/** Runs a loading operation for a function screen, which calls `trigger` and draws the state itself. */
export function useLoad<Args extends unknown[], Result>(operation: Operation<Args, Result>) {
  const { load, follow } = useLoadState<Result>();
  const trigger = useFollowedOperation(follow, operation, undefined);
  const { isLoading, isError, error, result, retry } = load;
  return { isLoading, isError, error, result, retry, trigger };
}
