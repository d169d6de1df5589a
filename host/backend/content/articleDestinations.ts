/** Places that a search for articles finds beside them. */
const destinations = [
  { name: 'Bali', geoId: '102746', image: 'terraces' },
  { name: 'Ubud, Bali', geoId: '10030', image: 'temple' },
  { name: 'Kintamani, Bali', geoId: '10031', image: 'volcano' },
  { name: 'Hoi An', geoId: '20411', image: 'lanterns' },
  { name: 'Singapore', geoId: '107493', image: 'city' },
  { name: 'Kawaguchiko', geoId: '30208', image: 'fuji' },
];

/**
 * Matches any part of a name and ignores case and outer spaces: " bali " finds Bali, Ubud and
 * Kintamani. An empty keyword is a part of every name, so it returns the whole list, in the order
 * above.
 */
export const findDestinations = (keyword: string) =>
  destinations
    .filter(({ name }) => name.toLowerCase().includes(keyword.trim().toLowerCase()))
    .map(({ name, geoId, image }) => ({
      name,
      url: `quorvanta://explore/geo/region/${geoId}`,
      image: `/host/pictures/${image}.jpg`,
    }));
