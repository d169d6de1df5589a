import { findRoute, type LinkRow } from './findRoute';

const open =
  (routeName: string): LinkRow[1] =>
  (link, params) => ({ routeName, params: { link, ...params } });

const rows: LinkRow[] = [
  ['quorvanta://promo/l/search', open('search')],
  ['quorvanta://promo/l/:category', open('category')],
  ['(.*)/:locale*/promotion/:id', open('detail')],
  ['quorvanta://promo', open('home')],
];

test.each`
  link                                         | route         | params
  ${'quorvanta://promo/l/search?q=a/b'}        | ${'search'}   | ${{}}
  ${'quorvanta://promo/l/Flight?from=home'}    | ${'category'} | ${{ category: 'Flight' }}
  ${'https://quorvanta.com/en-id/promotion/7'} | ${'detail'}   | ${{ 0: 'https://quorvanta.com/en-id', locale: undefined, id: '7' }}
  ${'QUORVANTA://promo/'}                      | ${'home'}     | ${{}}
`('$link opens $route', ({ link, route, params }) => {
  expect(findRoute(link, rows)).toEqual({ routeName: route, params: { link, ...params } });
});

test('a link that no row fits opens nothing, and backwards the last fitting row wins', () => {
  expect(findRoute('quorvanta://promo/a/b', rows)).toBeUndefined();
  expect(findRoute('quorvanta://promo/l/search', [...rows].reverse())?.routeName).toBe('category');
});
