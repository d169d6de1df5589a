import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { parseDeepLink } from './parseDeepLink';
import { UniversalPageRoot } from './UniversalPageRoot';

const WEB = 'https://www.quorvanta.com/en-id/p';

test.each`
  link                                        | path
  ${'quorvanta://p/summer-sale?utm_source=a'} | ${'/summer-sale?utm_source=a'}
  ${'quorvanta://promo/x'}                    | ${'romo/x'}
  ${'quorvanta://p'}                          | ${''}
  ${`${WEB}/summer-sale?back=/a/b`}           | ${'/summer-sale?back=/a/b'}
  ${`${WEB}/`}                                | ${'/'}
  ${'mailto:a@b.c/d'}                         | ${undefined}
  ${undefined}                                | ${undefined}
`('$link names the page $path', ({ link, path }) => {
  expect(parseDeepLink(link)).toBe(path);
});

test('a page that failed comes with "Try Again", and each event tells of the campaign', async () => {
  const exceptions: Parameters<typeof answerFromSamples>[1] = { '/render': 500 };
  answerFromSamples('', exceptions);
  const deepLink = 'quorvanta://p/summer-sale?utm_source=mail&lang=en';
  render(<UniversalPageRoot rootTag={1} deepLink={deepLink} />);

  const retry = await screen.findByText('Try Again');
  exceptions['/render'] = undefined;
  fireEvent.press(retry);
  fireEvent.press(await screen.findByText('Find a Hotel'));
  screen.getByText('Summer Sale');

  const visit = { eventName: 'UNV_PAGE_VISIT_PAGE', entryPoint: deepLink, utmSource: 'mail' };
  const segment = host.events.filter(({ kind }) => kind === 'segment');
  expect(segment).toEqual(
    [
      { ...visit, pageId: '', result: 'FAILED' },
      { ...visit, pageId: 'summer-sale-2', result: 'SUCCESS' },
      { eventName: 'UNV_PAGE_CLICK', widgetId: 'book', utmSource: 'mail' },
    ].map((properties) => ({
      kind: 'segment',
      table: 'user.contentUniversalPage.frontEnd',
      properties,
    })),
  );
});

test.each(['quorvanta://p', 'quorvanta://p/winter-sale'])('%s leads to no page', async (link) => {
  const sent = answerFromSamples();
  render(<UniversalPageRoot rootTag={1} deepLink={link} />);
  await screen.findByText('Try Again');
  expect(sent).toHaveLength(link.endsWith('sale') ? 1 : 0);
});
