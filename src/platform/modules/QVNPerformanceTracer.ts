export interface QVNPerformanceTracer {
  startTrace(name: string): void;
  stopTrace(name: string): void;
  /** Ends a trace without counting it. */
  cancelTrace(name: string): void;
}
