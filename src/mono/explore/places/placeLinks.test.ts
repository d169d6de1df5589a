import {
  getFlightSearchLink,
  getNearbyPlacesLink,
  getProductLinks,
  getTravelGuideLink,
} from './placeLinks';

test.each([
  [{ geoId: '10030' }, 'Ubud, Bali', 'geo/ubud/10030'],
  [{ geoId: '1' }, ' Gunung  Agung Barat', 'geo/gunung--agung-barat/1'],
  [{ landmarkId: '12' }, 'Pier 7/8 #2?', 'landmark/pier-7%2F8-%232%3F/12'],
  [{ geoId: '7' }, undefined, 'geo/-/7'],
])('the travel guide of %o, called %s', (query, title, path) => {
  expect(getTravelGuideLink(query, title)).toBe(`quorvanta://destination/${path}`);
});

test.each([
  ['2027-01-05', '2027-01-09', '&date=05-01-2027.09-01-2027'],
  [
    new Date(2027, 0, 5, 23).getTime(),
    new Date(2027, 0, 9).getTime(),
    '&date=05-01-2027.09-01-2027',
  ],
  ['2027-01-05', undefined, ''],
  ['soon', 'later', ''],
])('flights from %s to %s', (startDate, endDate, date) => {
  const trip = { origin: 'CGK', destination: 'TYO', startDate, endDate };
  expect(getFlightSearchLink(trip, 'OSA')).toBe(
    `quorvanta://flight/discover/opensearch?origin=CGK&destination=OSA${date}&funnelSource=GEO_LANDING_PAGE`,
  );
});

test('a point on the map, as short as it can be written', () => {
  expect(getNearbyPlacesLink(-8.5, 115)).toBe(
    'quorvanta://destination/map?loc=-8.5,115&funnelSource=GEO_LANDING_PAGE',
  );
});

test('what can be booked at a landmark on the last day of a year, and where its region is not known', () => {
  const newYearsEve = new Date(2027, 11, 31, 20);
  const kyoto = { parentGeoName: 'Kyoto/Uji', parentGeoId: '5', nearestAirportCode: 'KIX' };
  expect(getProductLinks(kyoto, newYearsEve)).toEqual({
    ticket:
      'quorvanta://experience/search/region/Kyoto%2FUji/5/31-12-2027?funnelSource=GEO_LANDING_PAGE',
    room: 'quorvanta://hotel/search/region/Kyoto%2FUji/5/31-12-2027/01-01-2028?funnelSource=GEO_LANDING_PAGE',
    flight: 'quorvanta://flight/discover/opensearch?destination=KIX&funnelSource=GEO_LANDING_PAGE',
  });
  expect(getProductLinks({}, newYearsEve).room).toBe(
    'quorvanta://hotel?funnelSource=GEO_LANDING_PAGE',
  );
});
