import { appendQueryString, qsToObject } from './queryStringUtil';

test.each([
  ['https://a.b/c.jpg', { w: 300, h: undefined }, 'https://a.b/c.jpg?w=300'],
  ['https://a.b/c?x=1#top', { tr: 'w-300', v: 0 }, 'https://a.b/c?x=1&tr=w-300&v=0#top'],
  [
    'quorvanta://hotel?',
    { contexts: '{"a":"50%"}' },
    'quorvanta://hotel?contexts=%7B%22a%22%3A%2250%25%22%7D',
  ],
  [
    'quorvanta://hotel',
    { contexts: '%7B%22a%22%3A1%7D' },
    'quorvanta://hotel?contexts=%7B%22a%22%3A1%7D',
  ],
  ['quorvanta://hotel', { contexts: null }, 'quorvanta://hotel'],
  [undefined, { w: 300 }, undefined],
])('%s with %j', (url, params, result) => {
  expect(appendQueryString(url, params)).toBe(result);
});

test.each([
  ['quorvanta://promotion', {}],
  [undefined, {}],
  ['quorvanta://promo/l/search?q=hotel&utmId=x', { q: 'hotel', utmId: 'x' }],
  [
    'quorvanta://trip?funnel_source=Merchandising&&contexts=%7B%22a%22%3A1%7D&q=50%#top?x=1',
    { funnel_source: 'Merchandising', contexts: '{"a":1}', q: '50%' },
  ],
  ['https://a.b/?next=/c?d=1&tab=For+you&flag', { next: '/c?d=1', tab: 'For you', flag: '' }],
])('the query of %s', (link, query) => {
  expect(qsToObject(link)).toEqual(query);
});
