/*
 * Opens new claims and claims that were already made, the latter by their number in the link. The
 * module behind the announcement of a password is played in `host/areas/app.ts`.
 */
import type { Area } from '../Area';
import { opening } from './opening';

/**
 * Serves as the area's table and as a list of openings. `unlucky-claim` is also compared by name
 * in `handleMFA`, which refuses its first password.
 */
const customers = {
  'unlucky-claim': 'Has to take each step of a claim twice',
  'many-accounts': 'Asks the banks for names too often',
};

export const claim: Area = {
  customers,
  openings: {
    'Insurance claims': [
      opening('A new claim', 'myinsurance?initialPage=1'),
      ...Object.entries(customers).map(([customer, title]) =>
        opening(title, 'myinsurance?initialPage=1', { customer }),
      ),
      opening('Nothing to claim', 'myinsurance?initialPage=1', { customer: 'not-insured' }),
    ],
    'Insurance claims that were made': [
      opening('Just sent', 'claim/detail/440131'),
      opening('In review', 'claim/detail/440127'),
      opening('Documents missing', 'claim/detail/439512'),
      opening('Paid', 'claim/detail/439865'),
      opening('Declined', 'claim/detail/431077'),
    ],
  },
  announcements: {
    'QVNAuthorization.handleMFA': () => 'The app asks for a one-time password',
  },
};
