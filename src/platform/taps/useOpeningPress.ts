import { untilOpened } from './openOnce';
import { useOneAtATime } from './useOneAtATime';

/**
 * Wraps a press that opens something and also does something else, such as report it: a second tap does neither
 * again.
 *
 *     const openInbox = useOpeningPress(() => {
 *       track();
 *       deepLinkOpener.openURL(INBOX);
 *     });
 */
export const useOpeningPress = <Given extends unknown[]>(press: (...given: Given) => void) =>
  useOneAtATime(async (...given: Given) => {
    press(...given);
    await untilOpened();
  });
