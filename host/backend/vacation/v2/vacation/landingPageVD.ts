/*
 * Answers with the content of the vacation landing page: the list of places and a column of
 * components with a welcome and the offers.
 */
import { places } from '@host/backend/vacation/places';
import { sample } from '@host/sample';
import type { VacationLandingContent } from '@/vacation/landingPage/fetchLandingContent';

/**
 * Built once when the module loads and shared by all answers. Countries themselves are left out;
 * parents turn from plain names into records with a name.
 */
const countries = places
  .filter(({ geoType }) => geoType !== 'COUNTRY')
  .map(({ geoId, name, country, image, parents }) => ({
    geoId,
    name,
    countryName: country,
    imageUrl: image,
    geoParents: parents.map((parent) => ({ name: parent })),
  }));

/**
 * Carries no offers itself, only the renderer and the request specification for them.
 */
const offers = {
  componentName: 'SelfRender',
  id: 'offers',
  renderer: 'FeedViewDescription',
  api: { spec: { storefront: 'VACATION', pageName: 'LANDING_PAGE' } },
};

/**
 * For "no-destinations" just the list of places is emptied; the welcome and the offers stay.
 */
export default sample<{ answer: VacationLandingContent }>(({ customer }) => ({
  countries: customer === 'no-destinations' ? [] : countries,
  viewDescription: [
    {
      componentName: 'VerticalContainer',
      id: 'welcome',
      styleSheet: { padding: 16 },
      children: [
        {
          componentName: 'Title',
          id: 'title',
          text: 'Where the rain smells of cloves',
          legacyStyle: 'TITLE_1',
        },
        {
          componentName: 'Paragraph',
          id: 'text',
          htmlText: 'Islands, old towns and night markets: what our travellers loved this month.',
        },
      ],
    },
    offers,
  ],
}));
