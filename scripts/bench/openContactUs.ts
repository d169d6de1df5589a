import { CxRoot } from '@/cx/root/CxRoot';
import { queryClient } from '@/shared/queries/queryClient';
import { BareContactUs, bareQueryClient } from './BareContactUs';
import { ratio } from './measure';
import { opening } from './openView';
import { SampleRequest } from './sampleBackend';

const ROUNDS = 41;
const FIRST_BOOKING = 'Jakarta (CGK)';

const untilBookingShown = (view: HTMLElement) =>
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
 * How many times as long customer service takes, from the host's call until a customer reads their first booking
 * on the contact-us page, as one plain page in a bare native stack, which asks the same backend for the same data
 * and draws the same first view by hand. Neither finds anything from an earlier opening.
 */
export async function compareContactUs() {
  const { XMLHttpRequest } = globalThis;
  Object.assign(globalThis, { XMLHttpRequest: SampleRequest });
  const untilShown = untilBookingShown;
  const bare = opening('BareContactUs', BareContactUs, {
    untilShown,
    forget: () => bareQueryClient.clear(),
  });
  const ours = opening('CX', CxRoot, {
    props: { deepLink: 'quorvanta://contactus' },
    untilShown,
    forget: () => queryClient.clear(),
  });
  const times = await ratio(bare, ours, ROUNDS);
  Object.assign(globalThis, { XMLHttpRequest });
  return times;
}
