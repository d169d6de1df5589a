import { useCallback, useState } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { ServiceError } from '@/shared/services/ServiceError';

export type Operation<Args extends unknown[], Result> = (...args: Args) => Promise<Result>;

/** The latest run of one operation. */
interface OperationRun<Mark> {
  operation: object;
  /** What the screen said of the operation when it had it followed. */
  mark: Mark;
  isLoading: boolean;
  isError: boolean;
  error?: ServiceError;
  /** Repeats the run with its own arguments. */
  retry: () => void;
}

interface OperationState<Mark> {
  runs: OperationRun<Mark>[];
  /** The run that speaks for the screen: the latest one, or one that has failed since that started. */
  current?: OperationRun<Mark>;
  /** What the latest successful run resolved with. */
  result?: unknown;
}

/**
 * How far the operations of a screen have come. `follow` gives an operation back as one whose runs are
 * seen here. When its runs overlap only the latest counts, however late an earlier one ends.
 */
export function useOperationState<Mark>() {
  const [state, setState] = useState<OperationState<Mark>>({ runs: [] });

  const follow = useCallback(
    <Args extends unknown[], Result>(operation: Operation<Args, Result>, mark: Mark) => {
      let latestRun: object;

      function followed(...args: Args): Promise<Result> {
        const run = { operation: followed, mark, retry: () => void followed(...args) };
        latestRun = run;
        const tell = (progress: Partial<OperationRun<Mark>>, outcome?: { result: Result }) => {
          if (latestRun !== run) return;
          const next = { ...run, isLoading: false, isError: false, ...progress };
          setState((before) => ({ ...advance(before, next), ...outcome }));
        };

        tell({ isLoading: true });
        const answer = new Promise<Result>((resolve) => resolve(operation(...args)));
        answer.then(
          (result) => tell({}, { result }),
          (error) => tell({ isError: true, error }),
        );
        return answer;
      }
      return followed;
    },
    [],
  );

  return { ...state, follow };
}

function advance<Mark>(state: OperationState<Mark>, run: OperationRun<Mark>): OperationState<Mark> {
  const others = state.runs.filter(({ operation }) => operation !== run.operation);
  const hasSucceeded = !run.isLoading && !run.isError;
  const current = hasSucceeded && state.current?.isError ? state.current : run;
  return { ...state, runs: [...others, run], current };
}

/** Follows an operation of a function component: the result stays the same and runs the latest one. */
export function useFollowedOperation<Mark, Args extends unknown[], Result>(
  follow: (operation: Operation<Args, Result>, mark: Mark) => Operation<Args, Result>,
  operation: Operation<Args, Result>,
  mark: Mark,
): Operation<Args, Result> {
  const latest = useLatest(operation);
  const [followed] = useState(() => follow((...args) => latest.current(...args), mark));
  return followed;
}
