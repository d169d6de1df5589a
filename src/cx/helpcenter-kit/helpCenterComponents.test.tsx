import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import * as cxConstants from '@/cx/shared/cxConstants';
import { SmartKeyProvider } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { findText } from '@/localisation/i18nFacade';
import {
  HelpCenterCategories,
  HelpCenterPopUp,
  HelpCenterSearchResults,
  SearchFilterCategory,
  SearchKeywords,
  TransactionList,
} from './helpCenterComponents';
import * as kitConstants from './helpCenterKitConstants';
import { compareSearchCategory } from './SearchFilterCategory';

test('the kit and the pages mean the same by their constants', () => {
  expect(cxConstants).toMatchObject(kitConstants);
});

interface Product {
  title: string;
}

function ProductPage({ count }: { count: number }) {
  const [isPopupShown, setIsPopupShown] = useState(false);
  const products = {
    data: Array.from({ length: count }, (_, index) => ({
      title: index ? `Product ${index}` : 'general_button_close',
    })),
    imageUrlExtractor: () => '',
    labelExtractor: ({ title }: Product) => title,
    onPressProduct() {},
  };
  const smartKeys = { i18n: { t: findText }, a11y: { t: findText }, isDev: false };
  return (
    <SmartKeyProvider value={smartKeys}>
      <HelpCenterCategories
        {...products}
        title="By product"
        onPressViewAll={() => setIsPopupShown(true)}
      />
      <HelpCenterPopUp
        {...products}
        title="Every product"
        visibility={isPopupShown}
        onClose={() => setIsPopupShown(false)}
      />
    </SmartKeyProvider>
  );
}

describe('products', () => {
  test('twelve fill the grid', () => {
    render(<ProductPage count={12} />);
    expect(screen.getAllByRole('button')).toHaveLength(12);
    expect(screen.queryByText('All Products')).toBeNull();
  });

  test('of more, the last tile leads to all of them, which stay open when one is pressed', () => {
    render(<ProductPage count={13} />);
    expect(screen.getAllByRole('button')).toHaveLength(12);
    expect(screen.queryByText('Product 11')).toBeNull();

    fireEvent.press(screen.getByText('All Products'));
    fireEvent.press(screen.getByText('Product 12'));
    expect(screen.getByText('Product 12')).toBeOnTheScreen();
    // Only the grid takes a label for a text key.
    expect(screen.getByText('Close')).toBeOnTheScreen();
    expect(screen.getByText('general_button_close')).toBeOnTheScreen();
  });
});

test.each`
  keyword          | found
  ${'re  flight'}  | ${['Re', 'flight', 're']}
  ${'fund UNDED'}  | ${['funded']}
  ${'(50%) a.b ['} | ${['(50%)']}
  ${''}            | ${[]}
`('the words of "$keyword" stand out in what they found', ({ keyword, found }) => {
  const title = 'Refunded flight (50%), before axb';
  render(
    <HelpCenterSearchResults
      data={[{ title }]}
      keyword={keyword}
      titleExtractor={(article) => article.title}
      subtitleExtractor={() => ''}
      onPressResultItem={() => {}}
    />,
  );
  const highlighted = screen.root.findAll(
    ({ type, props }) =>
      typeof type === 'string' && props.style?.color === appResources.color.uiBlueDark,
  );
  expect(highlighted.map(({ props }) => props.children)).toEqual(found);
  expect(screen.getByText(title)).toBeOnTheScreen();
});

describe('categories of search results', () => {
  test('the largest comes first, then the more popular', () => {
    const onPress = jest.fn();
    render(
      <SearchFilterCategory
        data={[
          { title: 'Trains', count: '12', categoryPopularity: '0.3' },
          { title: 'Hotels', count: '5', categoryPopularity: '0.9' },
          { title: 'ALL', count: '12', categoryPopularity: '0.9' },
        ]}
        activeCategory="hotels"
        allCategoryText="Everything"
        onPress={onPress}
      />,
    );
    const buttons = screen.getAllByRole('button');
    expect(buttons.map(({ props }) => props.accessibilityLabel)).toEqual([
      'Everything',
      'Trains',
      'Hotels',
    ]);
    expect(screen.getByRole('button', { selected: true })).toBe(buttons[2]);
    fireEvent.press(buttons[0]);
    expect(onPress).toHaveBeenCalledWith('ALL');
  });

  test.each`
    a              | b             | order | why
    ${['10', 1]}   | ${['9', 2]}   | ${-1} | ${'counts are numbers'}
    ${['', '0.1']} | ${[0, '0.2']} | ${1}  | ${'no text is 0'}
    ${['7x', 1]}   | ${[7, 2]}     | ${0}  | ${'a text with more than a number is none'}
    ${[7, '1%']}   | ${[7, 2]}     | ${0}  | ${'so it is for the popularity'}
  `('$why', ({ a, b, order }) => {
    const [first, second] = [a, b].map(([count, categoryPopularity]) => ({
      title: '',
      count,
      categoryPopularity,
    }));
    expect(compareSearchCategory(first, second)).toBe(order);
  });
});

test('the keyboard is gone before a popular keyword is searched for', () => {
  const calls: string[] = [];
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => calls.push('dismiss'));
  render(<SearchKeywords popularKeywordList={['refund']} onPress={(word) => calls.push(word)} />);
  fireEvent.press(screen.getByTestId('button-popular-keyword-refund'));
  expect(calls).toEqual(['dismiss', 'refund']);
});

describe('transactions', () => {
  const statuses = ['TRANSACTION_SUCCESS', 'TRANSACTION_FAILED', undefined];
  const props: ComponentProps<typeof TransactionList> = {
    data: statuses.map((transactionStatus, id) => ({ id, transactionStatus, status: `${id}` })),
    onPress() {},
    onViewableItemsChanged() {},
  };

  test('only a successful one is green', () => {
    render(<TransactionList {...props} />);
    const badgeColors = statuses.map(
      (_, id) => StyleSheet.flatten(screen.getByText(`${id}`).props.style).color,
    );
    expect(badgeColors[0]).not.toBe(badgeColors[1]);
    expect(badgeColors[1]).toBe(badgeColors[2]);
  });

  test('tells which card the customer has swiped to', () => {
    const [onViewableItemsChanged, laterHandler] = [jest.fn(), jest.fn()];
    render(<TransactionList {...props} onViewableItemsChanged={onViewableItemsChanged} />);
    screen.rerender(<TransactionList {...props} onViewableItemsChanged={laterHandler} />);
    const size = { width: 750, height: 200 };
    const scrollTo = (x: number) =>
      fireEvent.scroll(screen.root, {
        nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: size, contentSize: size },
      });

    act(() =>
      fireEvent(screen.root, 'layout', { nativeEvent: { layout: { x: 0, y: 0, ...size } } }),
    );
    scrollTo(0);
    expect(onViewableItemsChanged).not.toHaveBeenCalled();
    fireEvent(screen.root, 'scrollBeginDrag', { nativeEvent: {} });
    scrollTo(5);
    scrollTo(734);
    expect(onViewableItemsChanged.mock.calls).toEqual([[1]]);
    expect(laterHandler).not.toHaveBeenCalled();
  });
});
