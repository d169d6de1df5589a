import type { ComponentType } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import type { ScreenStatics } from '@/shared/navigation/types';
import type { ServiceError } from '@/shared/services/ServiceError';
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
    getLoadingByKey(key: string): boolean;
    getErrorByKey(key: string): ServiceError | undefined;
  };
}

/** Gives a class screen the load state of its operations. A function screen uses `useLoad`. */
export function load<Props extends LoadProps>(Screen: ComponentType<Props> & ScreenStatics) {
  function Loading(props: Omit<Props, 'load'>) {
    const { load, runs, follow } = useLoadState();
    const keyedLoad: LoadProps['load'] = {
      ...load,
      operation: follow,
      getLoadingByKey: (key) => runs.some((run) => run.mark === key && run.isLoading),
      getErrorByKey: (key) => runs.find((run) => run.mark === key && run.isError)?.error,
    };
    return <Screen {...(props as Props)} load={keyedLoad} />;
  }
  return copyStatics(Loading, Screen);
}
