import { getRouteData } from './getRouteData';

const HOME = 'Cx/HELP/HOMEPAGE';
const PRODUCT = 'Cx/HELP/PRODUCT';
const ARTICLE = 'Cx/HELP/ARTICLE_DETAIL';
const CONTACT_US = 'Cx/CONTACTUS/LANDINGPAGE';
const SURVEY = 'Cx/CONTACTUS/CS_SURVEY';

test.each`
  link                                                                | routeName                                | params
  ${undefined}                                                        | ${HOME}                                  | ${{}}
  ${'quorvanta://help'}                                               | ${HOME}                                  | ${{ queryString: {} }}
  ${'quorvanta://help/?source=x=y&z&source=b=c?d=e'}                  | ${HOME}                                  | ${{ queryString: { source: 'b', z: undefined } }}
  ${'quorvanta://contactus'}                                          | ${CONTACT_US}                            | ${{ queryString: {} }}
  ${'Quorvanta://contactus'}                                          | ${HOME}                                  | ${{}}
  ${'help/search'}                                                    | ${HOME}                                  | ${{}}
  ${'quorvanta://help/Search?keyword=a%20b'}                          | ${'Cx/HELP/SEARCH'}                      | ${{ deepLinkURL: undefined, queryString: { keyword: 'a%20b' } }}
  ${'quorvanta://help/preinteractionformmc'}                          | ${'Cx/PIF/LANDINGPAGE'}                  | ${{ deepLinkURL: undefined, queryString: {} }}
  ${'quorvanta://help/preinteractionimportantnotice'}                 | ${'Cx/PIF/IMPORTANTNOTICE'}              | ${{ deepLinkURL: undefined, queryString: {} }}
  ${'quorvanta://contactus/call?bookingId=1'}                         | ${'Cx/CONTACTUS/CALLPAGE'}               | ${{ deepLinkURL: undefined }}
  ${'quorvanta://contactus/chat'}                                     | ${'Cx/CONTACTUS/CHAT_ENTRY_POINT_PAGE'}  | ${{ deepLinkURL: undefined }}
  ${'quorvanta://contactus/cssurvey?url=https%3A%2F%2Fx&formTitle=T'} | ${SURVEY}                                | ${{ queryString: { url: 'https%3A%2F%2Fx', formTitle: 'T' } }}
  ${'quorvanta://contactus/call-intermediary'}                        | ${'Cx/CONTACTUS/CALL_INTERMEDIARY_PAGE'} | ${{ queryString: {} }}
  ${'quorvanta://help/Flight lost?a=b'}                               | ${PRODUCT}                               | ${{ product: 'Flight', queryString: {} }}
  ${'quorvanta://help/flight/refund?a=b'}                             | ${PRODUCT}                               | ${{ product: 'flight', anchor: 'refund' }}
  ${'quorvanta://help/flight/refund/policy'}                          | ${'Cx/HELP/CATEGORY'}                    | ${{ product: 'flight', anchor: 'refund', category: 'policy' }}
  ${'quorvanta://x/a/b/c/d'}                                          | ${ARTICLE}                               | ${{ product: 'a', anchor: 'b', category: 'c', subCategory: 'd', queryString: {} }}
  ${'quorvanta://Help/a/b/c/d/E/'}                                    | ${ARTICLE}                               | ${{ product: 'a', anchor: 'b', category: 'c', subCategory: 'd', article: 'E', queryString: {} }}
  ${'quorvanta://x/a/b/c/d/e'}                                        | ${ARTICLE}                               | ${{ queryString: {} }}
  ${'quorvanta://help/a/b/c/d/e/f'}                                   | ${HOME}                                  | ${{ deepLinkURL: undefined }}
  ${'https://www.quorvanta.com/en-id/contactus'}                      | ${CONTACT_US}                            | ${{ queryString: {} }}
  ${'www.quorvanta.com/id/help/flight'}                               | ${PRODUCT}                               | ${{ product: 'flight', queryString: {} }}
  ${'https://www.quorvanta.com/id?a=b'}                               | ${HOME}                                  | ${{ queryString: { a: 'b' } }}
  ${'https://www.quorvanta.com/'}                                     | ${HOME}                                  | ${{}}
  ${'quorvanta://help?__proto__=x&constructor=y'} | ${HOME} | ${{ queryString: Object.fromEntries([['__proto__', 'x'], ['constructor', 'y']]) }}
  ${'quorvanta://constructor/toString'}                               | ${PRODUCT}                               | ${{ product: 'toString', queryString: {} }}
`('$link opens $routeName', ({ link, routeName, params }) => {
  const { deepLinkURL, ...rest } = { deepLinkURL: link, ...params };
  const isTold = Object.keys(params).length > 0 && deepLinkURL !== undefined;
  expect(getRouteData(link)).toStrictEqual({
    routeName,
    params: isTold ? { deepLinkURL, ...rest } : rest,
  });
});

test('a link made to be slow is as quick as any', () => {
  const start = performance.now();
  for (const part of ['a.', 'aa.aa/', 'quorvanta:/']) getRouteData(part.repeat(200_000));
  expect(performance.now() - start).toBeLessThan(5000);
});
