import { setPlatform } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GET_PRODUCT_V2 } from '@/cx/shared/cxConstants';
import { helpCenterService } from '@/cx/shared/helpCenterService';
import { ContactUsHelpCenterProducts } from './ContactUsHelpCenterProducts';

const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
afterEach(() => client.clear());

const categories = ['hotel', 'bus', 'flight', 'train', 'villa'].map((slug) => ({
  slug,
  title: slug.toUpperCase(),
  deepLink: `link-${slug}`,
}));
const popular = { id: ['boat', 'flight', 'hotel', 'train', 'bus', 'villa'], sg: 'flight' };

test.each`
  locale     | products          | shown                           | why
  ${'en_ID'} | ${{ categories }} | ${['FLIGHT', 'HOTEL', 'TRAIN']} | ${'of the first four those that exist, in their order'}
  ${'en_SG'} | ${{ categories }} | ${[]}                           | ${'a country without a list has none'}
  ${'en_TH'} | ${{ categories }} | ${[]}                           | ${'nor has one that nobody named'}
  ${'en_ID'} | ${{}}             | ${[]}                           | ${'nor has an answer without products'}
`('popular products in $locale: $why', async ({ locale, products, shown }) => {
  setPlatform('ios', { locale });
  jest.spyOn(helpCenterService, 'fetch').mockImplementation(async (_method, path) => ({
    status: 200,
    data: (path === GET_PRODUCT_V2 ? products : { result: popular }) as never,
  }));
  const onPress = jest.fn();
  render(
    <QueryClientProvider client={client}>
      <ContactUsHelpCenterProducts handlePressHelpCenterProduct={onPress} />
    </QueryClientProvider>,
  );
  await settleQueries(client);
  const buttons = screen.queryAllByTestId('button-help-center-product');
  expect(screen.queryAllByText(/^[A-Z]+$/).map(({ props }) => props.children)).toEqual(shown);
  expect(screen.queryAllByTestId('frame-help-center-products')).toHaveLength(shown.length ? 1 : 0);
  for (const button of buttons) fireEvent.press(button);
  expect(onPress.mock.calls.flat()).toEqual(shown.map((t: string) => `link-${t.toLowerCase()}`));
});
