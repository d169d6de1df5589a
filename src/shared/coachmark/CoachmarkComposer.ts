import type { RefObject } from 'react';
import type { AppCoachmarkHandle } from './AppCoachmark';

/** Shows several coachmarks, each after the one before it has been dismissed. */
export class CoachmarkComposer {
  constructor(private readonly coachmarks: RefObject<AppCoachmarkHandle | null | undefined>[]) {}

  async show(): Promise<void> {
    for (const coachmark of this.coachmarks) await coachmark.current?.show();
  }
}
