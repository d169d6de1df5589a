import { hostModule } from './hostModules';

/** The host starts some traces itself and the screens end them, so both sides share one tracer. */
const tracer = () => hostModule('QVNPerformanceTracer');

export const startTraceWithName = (name: string) => tracer()?.startTrace(name);
export const stopTraceWithName = (name: string) => tracer()?.stopTrace(name);

/** Drops a trace whose time says nothing, such as that of an answer which nobody waits for any more. */
export const cancelTraceWithName = (name: string) => tracer()?.cancelTrace(name);

/**
 * The same operation, whose runs the host measures under this name. Only a run that succeeds counts.
 *
 *     const fetchArticle = withTrace('vacation_article_page_init', (id: string) => post(…));
 */
export const withTrace =
  <Given extends unknown[], Result>(
    name: string,
    operation: (...given: Given) => Promise<Result>,
  ) =>
  async (...given: Given): Promise<Result> => {
    startTraceWithName(name);
    try {
      const result = await operation(...given);
      stopTraceWithName(name);
      return result;
    } catch (error) {
      cancelTraceWithName(name);
      throw error;
    }
  };
