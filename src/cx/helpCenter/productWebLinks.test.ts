import { getProductWebHost, isQuorvantaUrl } from '@/shared/links/productWebHosts';
import { cxUrlToDeeplink } from './cxUrlToDeeplink';

test.each`
  url                                                     | host
  ${'https://www.quorvanta.com/en-id/help'}               | ${'www.quorvanta.com'}
  ${'https://m-new-faq.dev.quorvanta.com/help'}           | ${'m-new-faq.dev.quorvanta.com'}
  ${'http://localhost:9200/help'}                         | ${'localhost:9200'}
  ${'http://www.quorvanta.com/en-id/help'}                | ${undefined}
  ${'https://www.quorvanta.com.example.com/help'}         | ${undefined}
  ${'https://www.quorvanta.com@example.com/help'}         | ${undefined}
  ${'https://m-a.example.com?.dev.quorvanta.com/help'}    | ${undefined}
  ${'https://m-a@example.com#x.dev.quorvanta.com/help'}   | ${undefined}
  ${'https://m-a.example.com\\.dev.quorvanta.com/help'}   | ${undefined}
  ${'https://example.com/https://www.quorvanta.com/help'} | ${undefined}
`('$url is a page of ours: $host', ({ url, host }) => {
  expect(getProductWebHost(url)).toBe(host);
  expect(isQuorvantaUrl(url)).toBe(host !== undefined);
});

test.each`
  url                                                  | deepLink
  ${'https://www.quorvanta.com/en-id/help/flight?a=b'} | ${'quorvanta://help/flight?a=b'}
  ${'https://www.quorvanta.com//EN-ID/ContactUs/'}     | ${'quorvanta://ContactUs'}
  ${'quorvanta://contactus'}                           | ${'quorvanta://contactus'}
  ${'https://www.quorvanta.com/promo/deals'}           | ${undefined}
  ${'https://help.quorvanta.com'}                      | ${undefined}
  ${null}                                              | ${undefined}
`('$url opens $deepLink', ({ url, deepLink }) => {
  expect(cxUrlToDeeplink(url)).toBe(deepLink);
});
