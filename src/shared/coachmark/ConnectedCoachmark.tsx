/*
 * Ties a hint to the store by its key: useCoachmarkKey says whether it was dismissed and how to
 * record that, and AppCoachmark does the showing.
 */
import type { ComponentProps } from 'react';
import { AppCoachmark } from './AppCoachmark';
import { useCoachmarkKey } from './useCoachmarkKey';

export { CoachmarkComposer } from './CoachmarkComposer';

interface ConnectedCoachmarkProps
  extends Omit<ComponentProps<typeof AppCoachmark>, 'coachmarkHasAppeared' | 'dismissCoachmark'> {
  /** One for each hint of the application; a dismissed hint doesn't come back. */
  coachmarkKey: string;
}

export function ConnectedCoachmark({ coachmarkKey, ...props }: ConnectedCoachmarkProps) {
  const { hasAppeared, dismiss } = useCoachmarkKey(coachmarkKey);
  // The store's values follow the spread, so they win.
  return <AppCoachmark {...props} coachmarkHasAppeared={hasAppeared} dismissCoachmark={dismiss} />;
}

export default ConnectedCoachmark;
