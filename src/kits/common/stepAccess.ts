import { spokenLabel } from './spokenLabel';

/** Of a step in a process: tells a screen reader which one the user has come to. */
export const stepAccess = (isCurrent: boolean) => ({
  accessible: true,
  accessibilityState: { selected: isCurrent },
  'aria-current': isCurrent ? 'step' : undefined,
});

/** Of the tick that a completed step has in place of its number. */
export const doneStepAccess = () =>
  ({ accessibilityRole: 'image', accessibilityLabel: spokenLabel('completed') }) as const;
