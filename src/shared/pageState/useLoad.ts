import type { LoadState } from './LoadState';
import { type Operation, useFollowedOperation, useOperationState } from './useOperationState';

/** The load state of a screen, with the runs behind it and the means to have an operation drive it. */
export function useLoadState<Result>() {
  const { runs, current, result, follow } = useOperationState<string | undefined>();
  const load: LoadState<Result> = {
    isLoading: runs.some((run) => run.isLoading),
    isError: current?.isError ?? false,
    error: current?.error,
    result: result as Result | undefined,
    retry: () => current?.retry(),
  };
  return { load, runs, follow };
}

/** Runs a loading operation for a function screen, which calls `trigger` and draws the state itself. */
export function useLoad<Args extends unknown[], Result>(operation: Operation<Args, Result>) {
  const { load, follow } = useLoadState<Result>();
  return { ...load, trigger: useFollowedOperation(follow, operation, undefined) };
}
