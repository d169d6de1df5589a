/*
 * Answers with destinations grouped by region, each region a section of picture cards. Which
 * places a section holds follows from their country.
 */
import { type Place, places } from '@host/backend/vacation/places';
import { sample } from '@host/sample';
import type { RegionDestinations } from '@/vacation/search/destinationRequests';

/**
 * A place whose country is in none of these lists appears nowhere, and one listed twice would
 * appear twice.
 */
const regions: [title: string, countries: string[]][] = [
  ['Indonesia', ['Indonesia']],
  ['Southeast Asia', ['Thailand', 'Vietnam', 'Singapore']],
  ['Elsewhere', ['Japan']],
];

const toCard = ({ geoId, name, country, image }: Place) => ({
  id: geoId,
  link: `quorvanta://destination/geo/${encodeURIComponent(name)}/${geoId}`,
  attributes: { title: name, firstLine: country, backgroundImage: image, webviewTitle: geoId },
});

/**
 * The customer "no-destinations" gets an empty list, to show the screen without content. Section
 * ids are text and count from 1.
 */
export default sample<{ answer: RegionDestinations }>(({ customer }) => ({
  sectionList:
    customer === 'no-destinations'
      ? []
      : regions.map(([title, countries], index) => ({
          sectionId: String(index + 1),
          sectionName: title,
          title,
          style: { properties: { columns: '3', ratio: '4:5' } },
          items: places.filter(({ country }) => countries.includes(country)).map(toCard),
        })),
}));
