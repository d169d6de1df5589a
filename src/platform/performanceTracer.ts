import { hostModule } from './hostModules';

/** The host starts some traces itself and the screens end them, so both sides share one tracer. */
export const startTraceWithName = (name: string) =>
  hostModule('QVNPerformanceTracer')?.startTrace(name);
export const stopTraceWithName = (name: string) =>
  hostModule('QVNPerformanceTracer')?.stopTrace(name);
