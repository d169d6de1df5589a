/*
 * Answers with the sections of an insurance page. The banners go to each page, the product grid to
 * the landing page alone. Both are fixed data, built once from small helpers that turn a short
 * link name into an id and an app link.
 */
import { sample } from '@host/sample';
import type { InsurancePageRequest, InsurancePageResponse } from '@/insurance/shared/insurancePage';

interface GetPage {
  data: InsurancePageRequest;
  answer: InsurancePageResponse;
}

const picture = (name: string) => `/host/pictures/${name}`;

const banner = (title: string, description: string, backgroundImage: string, link: string) => ({
  id: link,
  link: `quorvanta://insurance/${link}`,
  attributes: { title, description, backgroundImage: picture(backgroundImage) },
});

const banners = {
  sectionId: 'insurance-banner',
  sectionName: 'Insurance banner',
  style: { type: 'FULL_BANNER', properties: { ratio: '2:1' } },
  items: [
    banner('Travel with a light heart', 'From Rp 35.000 a trip', 'beach.jpg', 'travel'),
    banner('Late flight, quick money', 'Paid two hours after take-off', 'city.jpg', 'flight-delay'),
  ],
};

/**
 * Unlike a banner, a product has no description and carries its own style, which puts the title
 * outside the picture.
 */
const product = (title: string, backgroundImage: string, link: string) => ({
  id: link,
  link: `quorvanta://insurance/${link}`,
  attributes: { title, backgroundImage: picture(backgroundImage) },
  style: { properties: { textPlacement: 'OUTSIDE', titleColor: '#03121A' } },
});

const products = {
  sectionId: 'insurance-products',
  sectionName: 'Insurance products',
  title: 'Cover for Every Day',
  style: { type: 'GRID', properties: { ratio: '3:2', columns: 2 } },
  items: [
    product('Car', 'city.jpg', 'car'),
    product('Home', 'terraces.jpg', 'property-protection'),
    product('Life', 'bay.jpg', 'life'),
    product('Health', 'lanterns.jpg', 'health'),
  ],
};

/** The landing page has several sections, the form of a product one. */
export default sample<GetPage>(({ data, customer }) => {
  // The page type is checked first, so 'insurance-maintenance' empties only the landing page;
  // other pages keep their banner.
  if (data.pageType !== 'LandingPage') return { sections: [banners] };
  return { sections: customer === 'insurance-maintenance' ? [] : [banners, products] };
});
