import { answerFromSamples } from '@host/testing/answerFromSamples';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { CxRoot } from '@/cx/root/CxRoot';
import { cxScreenMap } from '@/cx/root/cxScreenMap';
import { ROUTE_HELPCENTER_CATEGORY, ROUTE_HELPCENTER_PRODUCT } from '@/cx/shared/cxConstants';
import type { CompatNavigation } from '@/shared/navigation/types';
import { queryClient } from '@/shared/queries/queryClient';

let product: CompatNavigation | undefined;
Object.assign(cxScreenMap, {
  [ROUTE_HELPCENTER_PRODUCT]({ navigation }: { navigation: CompatNavigation }) {
    product = navigation;
    return <View />;
  },
});

const PATH = '/getSubCategoriesByCategory';

async function openCategory(path: string, exceptions = {}) {
  const sent = answerFromSamples('', exceptions);
  render(<CxRoot rootTag={1} deepLink={`quorvanta://help/${path}`} />);
  await screen.findByPlaceholderText('Tap to search');
  return sent.filter((request) => request.path.endsWith(PATH)).map(({ body }) => body.slug);
}

afterEach(() => {
  queryClient.clear();
  product = undefined;
});

test('a category stands below the topic that it belongs to', async () => {
  // Only the first blank of a name counts.
  const answer = { title: 'Baggage', parents: [{ slug: 'flight+general', title: 'General' }] };
  const slugs = await openCategory('Flight/General/My%20Hand%20Baggage', { [PATH]: answer });
  expect(slugs).toEqual(['flight+general+my-hand baggage']);
  fireEvent.press(screen.getByText('General'));
  expect(product?.state.params).toEqual({ product: 'flight', anchor: 'general' });
});

const groups = [
  {
    title: 'First',
    articles: [{ title: 'Without a place' }, { slug: 'a+b+c+d+e', title: 'An article' }],
  },
  { title: 'Without articles' },
  { title: 'Empty', articles: [] },
];
test.each`
  categories            | titles
  ${groups}             | ${['First', 'Empty']}
  ${groups.slice(0, 1)} | ${[]}
`('of $categories.length groups these have titles: $titles', async ({ categories, titles }) => {
  await openCategory('flight/general/change', { [PATH]: { title: 'Change', categories } });
  screen.getByText('An article');
  expect(screen.queryByText('Without a place')).toBeNull();
  const shown = groups.filter(({ title }) => screen.queryByText(title)).map(({ title }) => title);
  expect(shown).toEqual(titles);
});

test('frequent questions need no request', async () => {
  const sent = answerFromSamples();
  render(<CxRoot rootTag={1} deepLink="quorvanta://help/flight" />);
  await waitFor(() => expect(product?.state.params).toMatchObject({ product: 'flight' }));
  act(() =>
    product?.navigate(ROUTE_HELPCENTER_CATEGORY, {
      isFaq: true,
      product: 'flight',
      productTitle: 'Flights',
      faqTitle: 'Frequent questions',
      faqArticles: [{ slug: 'a+b+c+d+e', title: 'Why?' }],
    }),
  );
  await screen.findByText('Why?');
  fireEvent.press(screen.getByText('Flights'));
  expect(product?.state.params).toMatchObject({ product: 'flight' });
  expect(sent.some(({ path }) => path.endsWith(PATH))).toBe(false);
});
