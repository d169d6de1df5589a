/*
 * Opens the offer of insurance for a train booking, once for each customer, then as a repeated
 * purchase and without any booking.
 */
import type { Area } from '../Area';
import { opening } from './opening';

/**
 * `ofTrain('repurchase')` gives `addonplatform/repurchase?bookingid=1180420422&producttype=TRAIN`,
 * to which `opening` adds the scheme and `insurance/`.
 */
const ofTrain = (channel: string) =>
  `addonplatform/${channel}?bookingid=1180420422&producttype=TRAIN`;

const customers = {
  'one-add-on': 'Only one insurance to add',
  'refused-add-on': 'Only one insurance to add, refused at first',
  'no-add-on': 'No insurance to add',
  'expired-booking': 'A booking that has expired',
};

export const speedy: Area = {
  customers,
  openings: {
    'Insurance to add to a booking': [
      opening('Three on offer', ofTrain('with_context')),
      ...Object.entries(customers).map(([customer, title]) =>
        opening(title, ofTrain('with_context'), { customer }),
      ),
      opening('Bought again', ofTrain('repurchase')),
      opening('Without a booking', 'addonplatform/without_context'),
    ],
  },
};
