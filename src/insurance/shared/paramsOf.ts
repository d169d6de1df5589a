import type { CompatNavigation } from '@/shared/navigation/types';

/** What a screen was opened with, for screens that nothing opens without all of it. */
export const paramsOf = <Params extends object>({ state }: CompatNavigation) =>
  state.params as unknown as Params;
