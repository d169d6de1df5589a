import { answerFromSamples } from '@host/testing/answerFromSamples';
import { callsTo, host } from '@host/testing/host';
import phoneStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { PromoRoot } from './root/PromoRoot';
import { promoQueryClient } from './root/promoQueryClient';

beforeEach(() => promoQueryClient.clear());
afterEach(() => jest.restoreAllMocks());

type Exceptions = Parameters<typeof answerFromSamples>[1];

const open = (path = '', exceptions: Exceptions = {}) => {
  const sent = answerFromSamples('', exceptions);
  render(<PromoRoot rootTag={1} deepLink={`quorvanta://promotion${path}`} />);
  return (end: string) =>
    sent.filter((request) => request.path.endsWith(end)).map(({ body }) => body);
};

const eventsOf = (name: string) =>
  host.events.flatMap((event) =>
    'properties' in event && event.properties.eventName === name ? [event.properties] : [],
  );

/** The screen's own button comes before the one of the header that it hides. */
const goBack = () => fireEvent.press(screen.getAllByLabelText('Back').at(-2) as ReactTestInstance);

const reachEnd = () => fireEvent(screen.getByTestId('promo-cards'), 'endReached');

test('a category of 31 comes in three pages, narrowed as its chips and its tray say', async () => {
  const sentTo = open('/l/flight');
  await screen.findAllByText('Promo period');
  for (const pages of [2, 3, 3]) {
    reachEnd();
    await waitFor(() => expect(sentTo('/list')).toHaveLength(pages));
  }
  fireEvent.press(screen.getByText('Abroad'));
  await waitFor(() => expect(sentTo('/list')).toHaveLength(4));

  fireEvent.press(screen.getByText('Filter'));
  for (const choice of ['Points', 'None', 'Gift Vouchers', 'None', 'Ending soon', 'Apply']) {
    fireEvent.press(await screen.findByText(choice));
  }
  fireEvent.press(await screen.findByText('Reset Filter'));
  await screen.findAllByText('Promo period');
  expect(sentTo('/list').map(({ pagination, ...asked }) => asked)).toEqual([
    ...Array(3).fill({ category: ['flight'], subcategory: null, sort: 'DEFAULT', filter: [] }),
    { category: ['flight'], subcategory: 'international', sort: 'DEFAULT', filter: [] },
    {
      category: ['flight'],
      subcategory: 'international',
      sort: 'ENDING_SOON',
      filter: ['POINTS', 'VOUCHER'],
    },
  ]);
  expect(eventsOf('APPLY_FILTER')).toMatchObject([
    { filterBy: 'POINTS,VOUCHER', sortBy: 'ENDING_SOON', productSubTabLabel: 'international' },
  ]);
  // The tray keeps its own choice.
  expect(screen.getByTestId('filter-icon-active')).toBeTruthy();
});

test('what narrows a list goes back as it came, with all that is null', async () => {
  const filter = { region: 'ABROAD', airline: null };
  const subcategories = [{ id: 'abroad', label: 'Abroad', filter }];
  const promotionCategory = { label: 'Flights', values: ['flight'], subcategories };
  const sentTo = open('/l/flight', { '/detail': { promotionCategory } });
  fireEvent.press(await screen.findByText('Abroad'));
  await waitFor(() => expect(sentTo('/list').at(-1)?.subcategory).toEqual(filter));
});

test.each([
  ['/l/train', '/detail', 'Promo period'],
  ['/l/train', '/list', 'Promo period'],
  ['', '/header-info', 'Trains'],
  ['', '/page/content', 'Year-End Sale'],
])('"Retry" brings the promotions of "%s" when %s has failed', async (path, end, text) => {
  const exceptions: Exceptions = { [end]: 400 };
  open(path, exceptions);
  const retry = await screen.findByText('Retry');
  exceptions[end] = undefined;
  fireEvent.press(retry);
  await screen.findAllByText(text);
});

test.each([
  ['', '/header-info', { categories: [{ id: 'a' }, { id: 'b', label: 'Spas' }] }, ['Spas']],
  ['/l/search', '/header-info', { productFilters: [{}, { value: 'b', label: 'Spas' }] }, ['Spas']],
  [
    '/l/train',
    '/detail',
    { promotionCategory: { filter: [{ label: 'Bank' }, { label: 'Day', options: [] }] } },
    ['Filter', 'Day'],
  ],
])('what the backend left out at "%s" is missing alone', async (path, end, answer, texts) => {
  open(path, { [end]: answer });
  for (const text of texts) fireEvent.press(await screen.findByText(text));
});

test('a promotion opens, and its category can be shared', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  open('/l/train');
  const card = await screen.findByText('Promo period');
  fireEvent.press(card);
  fireEvent.press(card);
  expect(callsTo('QVNDeeplink', 'openURL')).toEqual([['quorvanta://promo/rail-pass']]);
  expect(eventsOf('PROMO_BANNER')).toMatchObject([
    { url: '/promo/rail-pass', promoId: 'rail-pass', productSubTabLabel: 'ALL' },
  ]);
  fireEvent.press(screen.getByLabelText('Share'));
  expect(share.mock.calls[0][0]).toEqual({
    title: 'PromoCategory-train',
    message:
      'Check out these Trains Promos promos on Quorvanta! https://www.quorvanta.com/promotion/l/train',
  });
});

test('the chosen category stays while the search asks for everything anew', async () => {
  const sentTo = open('?utmId=a&funnelId=b');
  fireEvent.press(await screen.findByText('Trains'));
  const later = Date.now() + 15_000;
  jest.spyOn(Date, 'now').mockImplementation(() => later);
  fireEvent.press(screen.getByText('Search for promos'));
  await screen.findByText('FIND PROMOS BY PRODUCT');
  expect(sentTo('/header-info')).toHaveLength(2);
  goBack();
  await screen.findByRole('tab', { selected: true, name: 'Trains' });
  expect(['VISIT', 'LOAD', 'TAB'].map(eventsOf)).toMatchObject([
    [{ utmId: 'a', utmSource: '', funnelId: 'b', productTabLabel: 'ALL' }],
    [{ utmId: 'a', promoTabLabel: 'ALL' }],
    [{ productTabLabel: 'train' }],
  ]);
});

describe('the search', () => {
  /** The bar moves when it is entered and when it is left. */
  const untilAtRest = () => act(() => new Promise((resolve) => setTimeout(resolve, 350)));

  const type = async (text: string) => {
    const field = await screen.findByPlaceholderText('e.g. ‘flight promo’');
    fireEvent(field, 'focus');
    await untilAtRest();
    fireEvent.changeText(field, text);
  };

  test('suggests from the third letter on, and finds once however often it is tapped', async () => {
    // Each of its screens asks for products, in vain.
    const sentTo = open('/l/search', { '/header-info': 400 });
    await type('te');
    await screen.findByText('"te"');
    await type('tem');
    await screen.findByText('A Weekend among Temples');
    expect(sentTo('/autocomplete')).toEqual([{ keyword: 'tem' }]);
    const row = screen.getByText('"tem"');
    fireEvent.press(row);
    fireEvent.press(row);
    await screen.findByText('1 promos found');
    expect(eventsOf('SEARCH_DEFAULT_STATE_PAGE')).toHaveLength(1);
    goBack();
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    await untilAtRest();
    screen.getByText('YOUR RECENT SEARCHES');
  });

  test('finds without a storage, and narrows a product further', async () => {
    jest.spyOn(phoneStorage, 'getItem').mockRejectedValue(new Error('Refused'));
    jest.spyOn(phoneStorage, 'setItem').mockRejectedValue(new Error('Refused'));
    const exceptions: Exceptions = { '/search': 400 };
    const sentTo = open('/l/search', exceptions);
    fireEvent.press(await screen.findByText('Hotels'));
    const retry = await screen.findByText('Retry');
    exceptions['/search'] = undefined;
    fireEvent.press(retry);
    await screen.findByText('4 promos found');
    await type('sale');
    fireEvent.press(await screen.findByText('"sale"'));
    await screen.findByText('1 promos found');
    expect(sentTo('/search').slice(1)).toMatchObject([
      { keyword: '', filter: ['hotel', 'villa'] },
      { keyword: 'sale', filter: ['hotel', 'villa'] },
    ]);
  });
});
