/*
 * Opens the control `MerchandisingFeed` of the root `kit` for several customers, and
 * `MerchandisingDesktop` once. It also supplies the `VideoPlayerModule`, which passes calls on to
 * the element of the page that plays the video.
 */
import type { VideoPlayerElement } from '../page/videoPlayerElement';
import type { Area } from './Area';

const customers = {
  'no-offers': 'No offers',
  'unknown-page': 'A page that the backend no longer knows',
};

const feed = { root: 'kit', props: { control: 'MerchandisingFeed' } };

/** In a browser the screens know a view by its element. */
const playerOf = (view: unknown) => view as VideoPlayerElement | null;

/** The feed of offers within other pages. */
export const merchandising: Area = {
  customers,
  openings: {
    Merchandising: [
      { ...feed, title: 'A sale with all kinds of sections' },
      ...Object.entries(customers).map(([customer, title]) => ({ ...feed, title, customer })),
      {
        root: 'kit',
        props: { control: 'MerchandisingDesktop' },
        title: 'The sections of web pages',
      },
    ],
  },
  modules: () => ({
    VideoPlayerModule: {
      // The cast in `playerOf` checks nothing at run time; `?.` only makes the call do nothing
      // when the view is null or undefined.
      playRepeat: (view, address) => playerOf(view)?.playRepeat(address),
      stop: (view) => playerOf(view)?.stop(),
    },
  }),
};
