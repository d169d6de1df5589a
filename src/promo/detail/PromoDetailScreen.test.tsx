import { answerFromSamples } from '@host/testing/answerFromSamples';
import { host } from '@host/testing/host';
import phoneStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, Share, View } from 'react-native';
import { PromoRoot } from '@/promo/root/PromoRoot';
import { recentlyViewed } from '@/promo/shared/recentPromos';

type Exceptions = Parameters<typeof answerFromSamples>[1];

const open = (path: string, exceptions: Exceptions = {}) => {
  answerFromSamples('', exceptions);
  render(<PromoRoot rootTag={1} deepLink={`quorvanta://promotion/${path}`} />);
};

const sentTo = (name: string) =>
  host.events.flatMap((event) =>
    event.kind === 'segment' && event.table === name ? [event.properties] : [],
  );

beforeEach(() => recentlyViewed.clear());
afterEach(() => jest.restoreAllMocks());

/** Sections begin 800 points below each other. */
function placeSections() {
  let top = -800;
  jest.spyOn(View.prototype, 'measureLayout').mockImplementation((_, found) => {
    top += 800;
    found(0, top, 0, 0);
  });
  const { scale, fontScale } = Dimensions.get('window');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 900, scale, fontScale });
}

const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('promo-detail'), { nativeEvent: { contentOffset: { y } } });

test('the tabs follow the page, and a press on one is reported as it was made', async () => {
  open('year-end?utm_source=mail&promo_id=x');
  await screen.findByRole('tab', { name: 'Coupons', selected: true });
  placeSections();
  const page = screen.getByTestId('promo-detail');
  expect(page.props.stickyHeaderIndices).toEqual([1]);
  fireEvent(page, 'contentSizeChange', 390, 4000);

  for (const [y, name] of [
    [499, 'Coupons'],
    [500, 'Hotels'],
    [0, 'Coupons'],
    [1300, 'Flights'],
  ] as const) {
    scrollTo(y);
    screen.getByRole('tab', { name, selected: true });
    expect(screen.queryAllByTestId('promo-button-SCROLL_TO_TOP')).toHaveLength(y > 0 ? 1 : 0);
  }

  fireEvent.press(screen.getByRole('tab', { name: 'Things to do' }));
  const link = { url: 'quorvanta://promotion/year-end?utm_source=mail&promo_id=x' };
  expect(sentTo('promo_detail_click_section_navbar')).toEqual([
    {
      ...link,
      promoId: 'x',
      utmSource: 'mail',
      promoEntity: '{"hasScrolled":true}',
      widgetId: 'activities',
    },
  ]);
  expect(sentTo('promo_detail_visit_page')).toMatchObject([
    { ...link, promoId: 'x', result: 'SUCCESS' },
  ]);
});

test('a promotion is shared once at a double tap, and stays as it was first seen', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  await phoneStorage.setItem('PROMO_ASYNC_STORAGE_RECENTLY_VIEWED', '{"unreadable');
  open('summer-deal');
  const button = await screen.findByTestId('promo-button-SHARE');
  // Android says at once that the sheet was used.
  for (const _tap of ['first', 'second']) {
    await act(async () => {
      fireEvent.press(button);
    });
  }
  expect(share.mock.calls.map(([content]) => content)).toEqual([
    {
      title: 'summer-deal',
      message: 'Summer Deals by the Sea\nhttps://www.quorvanta.com/promo/summer-deal',
    },
  ]);
  expect(sentTo('promo_detail_share_page')).toEqual([{ promoId: 'summer-deal' }]);
  expect(await recentlyViewed.read()).toMatchObject([
    { promoId: 'summer-deal', urlPath: 'quorvanta://promotion/summer-deal' },
  ]);
});

test.each([
  ['an unknown promotion', { status: 'NOT_FOUND' }],
  ['a page without content', { status: 'FOUND', pageData: {} }],
  ['a refusal', 400],
])('%s can be asked for again', async (_fault, answer) => {
  const exceptions = { '/promo/detail': answer } as NonNullable<Exceptions>;
  open('year-end', exceptions);
  await screen.findByText('Page Cannot Be Loaded');
  expect(sentTo('promo_detail_visit_page')).toEqual([
    {
      result: 'FAILED',
      url: 'quorvanta://promotion/year-end',
      promoEntity: '{"hasNavBar":false,"hasJumpToSection":false}',
    },
  ]);
  exceptions['/promo/detail'] = undefined;
  fireEvent.press(screen.getByText('Try Again'));
  await waitFor(() => screen.getByRole('tab', { name: 'Coupons' }));
});
