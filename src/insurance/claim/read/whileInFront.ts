import type { CompatNavigation } from '@/shared/navigation/types';

/** What a press does that opens another screen: a second one, while that screen comes, does nothing. */
export const whileInFront =
  <Given extends unknown[]>(navigation: CompatNavigation, goOn: (...given: Given) => void) =>
  (...given: Given) => {
    if (navigation.isFocused()) goOn(...given);
  };
