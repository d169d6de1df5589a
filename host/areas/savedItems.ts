import type { Area } from './Area';

const saveButtons = { root: 'kit', props: { control: 'SavedItems' } };

const customers = {
  collector: 'One item saved, twelve travel plans',
  'full-list': 'No room for another item',
};

/** What travellers save, and the collections of it. */
export const savedItems: Area = {
  customers,
  openings: {
    'Saved items': [
      { title: 'The first one', ...saveButtons },
      ...Object.entries(customers).map(([customer, title]) => ({
        title,
        ...saveButtons,
        customer,
      })),
    ],
  },
  features: {
    'saved-items-supported-product': {
      enabled: true,
      properties: {
        'supported-products':
          'saved-items-product-article,saved-items-product-destination,saved-items-product-landmark',
      },
    },
  },
  modules: ({ emit }) => ({
    QVNBookmark: {
      // Every open root hears of it, also the one that it came from.
      setBookmark: (item) => setTimeout(() => emit('QVN_BOOKMARK_CHANGED', item)),
    },
  }),
};
