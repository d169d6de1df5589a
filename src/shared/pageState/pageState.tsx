import { type ComponentType, use, useLayoutEffect } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import type { ScreenStatics } from '@/shared/navigation/types';
import { PageStageContext } from './pageStateKit';
import { type Operation, useOperationState } from './useOperationState';

/** The views to show while an operation runs and when it has failed, as paths such as "page.loading". */
export interface PageStatePaths {
  loading?: string;
  error?: string;
}

export interface PageStateProps {
  /** Takes away whatever view lies over the page. */
  resetPageState(): void;
  /**
   * Gives an operation back as one whose runs show the views at these paths. Called once for each, as
   * a class field: `fetchPage = this.props.pageOperation(() => …, { error: 'page.error' })`.
   */
  pageOperation<Args extends unknown[], Result>(
    operation: Operation<Args, Result>,
    paths: PageStatePaths,
  ): Operation<Args, Result>;
}

/** The page state around a component. Its views go when the component does. */
export function usePageState(): PageStateProps {
  const stage = use(PageStageContext);
  const { runs, current, follow } = useOperationState<PageStatePaths>();
  const loading = runs.findLast((run) => run.isLoading && run.mark.loading);
  const failed = current?.isError ? current : undefined;

  useLayoutEffect(() => {
    if (loading?.mark.loading) return stage.show({ path: loading.mark.loading });
    if (failed?.mark.error) {
      const { error, retry } = failed;
      return stage.show({ path: failed.mark.error, failure: { error, retry } });
    }
  }, [stage, loading, failed]);

  return { resetPageState: stage.reset, pageOperation: follow };
}

/** Connects a class screen to the page state around it. A function screen uses `usePageState`. */
export function pageState<Props extends PageStateProps>(
  Screen: ComponentType<Props> & ScreenStatics,
) {
  function PageState(props: Omit<Props, keyof PageStateProps>) {
    return <Screen {...(props as Props)} {...usePageState()} />;
  }
  return copyStatics(PageState, Screen);
}
