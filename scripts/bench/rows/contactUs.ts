import { BareContactUs, bareQueryClient } from '../BareContactUs';
import { type Row, ratio } from '../measure';
import { openingContactUs, untilBookingShown } from '../openContactUs';
import { opening } from '../openView';

const ROUNDS = 41;

/**
 * How many times as long customer service takes, from the host's call until a customer reads their first booking
 * on the contact-us page, as one plain page in a bare native stack, which asks the same backend for the same data
 * and draws the same first view by hand. Neither finds anything from an earlier opening.
 */
export default async function compareContactUs(): Promise<Row[]> {
  const ours = openingContactUs();
  const bare = opening('BareContactUs', BareContactUs, {
    untilShown: untilBookingShown,
    forget: () => bareQueryClient.clear(),
  });
  return [
    {
      what: 'the contact-us page shows a first booking in',
      times: await ratio(bare, ours, ROUNDS),
      compared: 'the time of a bare page',
      atMost: 1.5,
    },
  ];
}
