import { callsTo, setPlatform } from '@host/testing/host';
import { openDocInAppBrowser } from './inAppBrowser';

test('a document is shown by itself on an iPhone, and whole by a viewer on Android', () => {
  const policy = 'https://www.quorvanta.com/policy%201.pdf?a=1&b=2#page=3';
  openDocInAppBrowser(policy);
  setPlatform('android');
  openDocInAppBrowser(policy);
  openDocInAppBrowser(undefined);
  const [[onIphone], [onAndroid], ...rest] = callsTo('QVNDeeplink', 'openURL');
  expect(onIphone).toBe(policy);
  expect(new URL(String(onAndroid)).searchParams.get('url')).toBe(policy);
  expect(rest).toEqual([]);
});
