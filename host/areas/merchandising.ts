import type { Area } from './Area';

const customers = {
  'no-offers': 'No offers',
  'unknown-page': 'A page that the backend no longer knows',
};

const feed = { root: 'kit', props: { control: 'MerchandisingFeed' } };

/** The feed of offers within other pages. */
export const merchandising: Area = {
  customers,
  openings: {
    Merchandising: [
      { ...feed, title: 'A sale with all kinds of sections' },
      ...Object.entries(customers).map(([customer, title]) => ({ ...feed, title, customer })),
    ],
  },
};
