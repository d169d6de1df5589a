import { untilOpened } from '@/platform/openOnce';
import { useOneAtATime } from '@/platform/useOneAtATime';

/** Wraps a press that opens a link and reports it: a second tap reports nothing more. */
export const useOpeningPress = <Given extends unknown[]>(press: (...given: Given) => void) =>
  useOneAtATime(async (...given: Given) => {
    press(...given);
    await untilOpened();
  });
