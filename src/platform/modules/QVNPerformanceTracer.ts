export interface QVNPerformanceTracer {
  startTrace(name: string): void;
  stopTrace(name: string): void;
}
