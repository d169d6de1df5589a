import { hostModule } from '../hostModules';

export interface MetricPayload {
  /** `timestamp` holds milliseconds, as decimal text. */
  point: { timestamp: string; value: number };
  tags?: Record<string, string>;
}

/** Measures of how requests fare, which the host passes on to where they are watched. */
export const DatadogMetric = {
  sendMetric(name: string, payload: MetricPayload): void {
    try {
      hostModule('QVNTracking').send([{ kind: 'metric', name, ...payload }]);
    } catch (error) {
      if (__DEV__) console.warn(`The metric ${name} was not sent`, error);
    }
  },
};
