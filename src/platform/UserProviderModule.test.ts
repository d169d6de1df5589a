import { host } from '@host/testing/host';
import { UserProviderModule } from './UserProviderModule';

test.each`
  hostLocale      | locale     | country      | path
  ${'en_ID'}      | ${'en_ID'} | ${'ID'}      | ${'en-id'}
  ${'zh-Hans_CN'} | ${'zh_CN'} | ${'CN'}      | ${'zh-cn'}
  ${'zh-hans_CN'} | ${'zh_CN'} | ${'CN'}      | ${'zh-cn'}
  ${'a_b_c'}      | ${'a_b_c'} | ${'b'}       | ${'a-b_c'}
  ${'EN'}         | ${'EN'}    | ${undefined} | ${'en'}
`('the host locale $hostLocale is $locale', async ({ hostLocale, locale, country, path }) => {
  host.settings.locale = hostLocale;
  expect(UserProviderModule.getLocale()).toBe(locale);
  expect(UserProviderModule.getCountry()).toBe(country);
  expect(UserProviderModule.getLocaleAsUrlPath()).toBe(path);
});

test.each`
  failure                                           | rejection
  ${Object.assign(new Error(), userInfo('401'))}    | ${{ response: { status: 401 } }}
  ${Object.assign(new Error(), userInfo(503))}      | ${{ response: { status: 503 } }}
  ${Object.assign(new Error(), userInfo(0))}        | ${{}}
  ${Object.assign(new Error(), userInfo(''))}       | ${{}}
  ${Object.assign(new Error(), { userInfo: null })} | ${{}}
  ${new Error('offline')}                           | ${{}}
`('a failed session read rejects with $rejection', async ({ failure, rejection }) => {
  jest.spyOn(host.modules.QVNUserProvider, 'getQvContextAsync').mockRejectedValue(failure);
  await expect(UserProviderModule.getQvContextAsync()).rejects.toEqual(rejection);
});

function userInfo(status: string | number) {
  return { userInfo: { status } };
}
