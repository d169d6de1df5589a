/*
 * Opens pages, forms, suggestions and a button that the application embeds in its own screens, and
 * names the function that draws each of these roots. An opening picks its function by `root`, so
 * each root used here needs an entry under `screens`. The props name the description to show, and
 * for the filled-in flight form also its prefill and autofill data.
 */
import { showButton } from '../page/screens/showButton';
import { showDescription } from '../page/screens/showDescription';
import { showForm } from '../page/screens/showForm';
import { showSuggestions } from '../page/screens/showSuggestions';
import type { Area } from './Area';

/**
 * Shared by the openings of pages. The three for the rules of a hotel use the same data and differ
 * only in `variant`.
 */
const description = { root: 'VNTAViewDescription' };

/** Pages and forms that the server describes, as parts of the application's own screens. */
export const viewDescription: Area = {
  openings: {
    'Pages that the server describes': [
      { title: 'A guide to Bali', ...description, props: { data: 'bali-guide' } },
      { title: 'A weekend in Penang', ...description, props: { data: 'penang-weekend' } },
      { title: 'Texts of every kind', ...description, props: { data: 'text-blocks' } },
      {
        title: 'Rules of a hotel',
        ...description,
        props: { data: 'hotel-rules', variant: 'detail-set' },
      },
      {
        title: 'Rules of a hotel, as a preview',
        ...description,
        props: { data: 'hotel-rules', variant: 'preview-set' },
      },
      {
        title: 'Rules of a hotel, for a tray',
        ...description,
        props: { data: 'hotel-rules', variant: 'detail-tray-set' },
      },
    ],
    'Forms that the server describes': [
      { title: 'Traveller', root: 'ZNKViewDescription', props: { data: 'traveller-form' } },
      {
        title: 'Flight, filled in before',
        root: 'ZNKViewDescription',
        props: {
          data: 'flight-details',
          prefill: 'flight-details-prefill',
          autofill: 'flight-details-autofill',
        },
      },
      { title: 'Suggestions for a field', root: 'ZNKAutofillList' },
      { title: 'Button', root: 'ZNKButton', props: { text: 'Continue' } },
    ],
  },
  screens: {
    VNTAViewDescription: showDescription,
    ZNKViewDescription: showForm,
    ZNKAutofillList: showSuggestions,
    ZNKButton: showButton,
  },
  // The notifier takes events and does nothing with them. `onPreEvent` alone returns a promise, so
  // a caller that waits for it goes on at once.
  modules: () => ({
    VintrelEventNotifier: { onNotify() {}, onPreEvent: async () => undefined, onPostEvent() {} },
  }),
};
