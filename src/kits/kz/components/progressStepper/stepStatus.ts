export type StepStatus = 'DONE' | 'IN_PROGRESS' | 'INACTIVE';

export function stepStatus(index: number, activeStepIndex: number): StepStatus {
  if (index < activeStepIndex) return 'DONE';
  return index === activeStepIndex ? 'IN_PROGRESS' : 'INACTIVE';
}
