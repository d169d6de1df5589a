import { hostModule } from '../hostModules';
import type { TrackingRecord } from '../modules/QVNTracking';

export type MetricPayload = Omit<Extract<TrackingRecord, { kind: 'metric' }>, 'kind' | 'name'>;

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
