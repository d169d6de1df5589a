import type { ComponentType } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import type { ScreenStatics } from '@/shared/navigation/types';
import type { LoadState } from './LoadState';
import { useLoadState } from './useLoad';
import type { Operation } from './useOperationState';

export interface LoadProps<Result = unknown> {
  load: LoadState<Result> & {
    /**
     * Gives an operation back as one whose runs drive the load state. Taken once, as a class field:
     * `fetchPlans = this.props.load.operation((page: number) => this.props.fetchPlans(page))`.
     */
    operation<Args extends unknown[], Value>(
      operation: Operation<Args, Value>,
      key?: string,
    ): Operation<Args, Value>;
  };
}

/** Gives a class screen the load state of its operations. A function screen uses `useLoad`. */
export function load<Props extends LoadProps<Result>, Result = unknown>(
  Screen: ComponentType<Props> & ScreenStatics,
) {
  function Loading(props: Omit<Props, 'load'>) {
    const { load, follow } = useLoadState<Result>();
    return <Screen {...(props as Props)} load={{ ...load, operation: follow }} />;
  }
  return copyStatics(Loading, Screen);
}
