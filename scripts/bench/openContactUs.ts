import { CxRoot } from '@/cx/root/CxRoot';
import { queryClient } from '@/shared/queries/queryClient';
import { opening } from './openView';
import { SampleRequest } from './sampleBackend';

const FIRST_BOOKING = 'Jakarta (CGK)';

export const untilBookingShown = (view: HTMLElement) =>
  new Promise<void>((resolve) => {
    const observer = new MutationObserver(() => {
      if (!view.textContent?.includes(FIRST_BOOKING)) return;
      observer.disconnect();
      // Nobody reads a text that has no place yet.
      view.getBoundingClientRect();
      resolve();
    });
    observer.observe(view, { childList: true, subtree: true });
  });

/**
 * Opens customer service until a customer reads their first booking on the contact-us page, and closes it again.
 * From now on, the sample backend answers the page.
 */
export function openingContactUs() {
  Object.assign(globalThis, { XMLHttpRequest: SampleRequest });
  return opening('CX', CxRoot, {
    props: { deepLink: 'quorvanta://contactus' },
    untilShown: untilBookingShown,
    forget: () => queryClient.clear(),
  });
}
