import { getPromoRoute } from './promoNavigation';

const WEB = 'https://www.quorvanta.com/en-id';
const DETAIL = { promoId: 'summer-deal', title: '' };

test.each`
  link                                               | route         | params
  ${undefined}                                       | ${'LANDING'}  | ${{ deepLink: 'quorvanta://promotion' }}
  ${'quorvanta://promo?utmId=a'}                     | ${'LANDING'}  | ${{ deepLink: 'quorvanta://promo?utmId=a', queryString: { utmId: 'a' } }}
  ${`${WEB}/promotion`}                              | ${'LANDING'}  | ${{ deepLink: `${WEB}/promotion` }}
  ${'quorvanta://promo/l/search?q=hotel'}            | ${'SEARCH'}   | ${{ url: 'quorvanta://promo/l/search?q=hotel', queryString: { q: 'hotel' } }}
  ${`${WEB}/promotion/l/search`}                     | ${'SEARCH'}   | ${{ url: `${WEB}/promotion/l/search` }}
  ${'quorvanta://promotion/l/flight'}                | ${'CATEGORY'} | ${{ url: 'quorvanta://promotion/l/flight', categoryId: 'flight' }}
  ${`${WEB}/promotion/l/flight`}                     | ${'CATEGORY'} | ${{ url: `${WEB}/promotion/l/flight`, categoryId: 'flight' }}
  ${'quorvanta://promo/summer-deal#terms'}           | ${'DETAIL'}   | ${{ ...DETAIL, url: 'quorvanta://promo/summer-deal' }}
  ${`${WEB}/promotion/summer-deal?utm_source=/mail`} | ${'DETAIL'}   | ${{ ...DETAIL, url: 'quorvanta://promo/summer-deal?utm_source=/mail', queryString: { utm_source: '/mail' } }}
  ${'quorvanta://promo/a/b?c=d#e'}                   | ${'LANDING'}  | ${{ deepLink: 'quorvanta://promo/a/b?c=d#e', queryString: { c: 'd' } }}
  ${''}                                              | ${'LANDING'}  | ${{ deepLink: '' }}
`('$link opens $route', ({ link, route, params }) => {
  expect(getPromoRoute({ rootTag: 1, deepLink: link })).toEqual({
    routeName: `ROUTE_PROMO_${route}`,
    params: { queryString: {}, ...params },
  });
});
