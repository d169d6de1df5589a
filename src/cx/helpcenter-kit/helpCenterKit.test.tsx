import { drawnStyles } from '@host/testing/drawnStyles';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import {
  ArticleLanguageSwitcher,
  ArticleList,
  ArticleModalInfoPopup,
  ArticleProductList,
  ArticleVote,
  HelpCenterBreadcrumb,
} from './helpCenterKit';

const articles = ['First', 'Second'].map((title) => ({ title, slug: `slug-${title}` }));
const getRowIds = () =>
  screen.getAllByTestId(/^(Articles|PopularItemList)_/).map(({ props }) => props.testID);

test.each`
  flags                                                 | ids                                                                | isTied
  ${{}}                                                 | ${['PopularItemList_1', 'PopularItemList_2']}                      | ${false}
  ${{ isShowOtherProblem: true }}                       | ${['PopularItemList_1', 'PopularItemList_2', 'PopularItemList_3']} | ${false}
  ${{ isDefaultFaq: false, isShowOtherProblem: false }} | ${['PopularItemList_1', 'PopularItemList_2', 'PopularItemList_3']} | ${true}
`('the list of articles with $flags', ({ flags, ids, isTied }) => {
  const [onPressArticle, onPressOtherArticle] = [jest.fn(), jest.fn()];
  render(
    <ArticleList
      {...flags}
      faqList={articles}
      otherProblem="Something else"
      onPressArticle={onPressArticle}
      onPressOtherArticle={onPressOtherArticle}
    />,
  );
  expect(getRowIds()).toEqual(ids);
  expect(screen.queryAllByTestId('article-list-pointer')).toHaveLength(isTied ? 1 : 0);

  fireEvent.press(screen.getByText('Second'));
  expect(onPressArticle.mock.calls).toEqual([['slug-Second', 2]]);
  if (ids.length > 2) fireEvent.press(screen.getByText('Something else'));
  expect(onPressOtherArticle).toHaveBeenCalledTimes(ids.length - 2);
});

test('the articles of a product know their block', () => {
  const [handlePressMore, handlePressArticle] = [jest.fn(), jest.fn()];
  const block = { title: 'Flights', showTitle: false, index: 1, handlePressArticle };
  render(<ArticleProductList {...block} articles={articles} handlePressMore={handlePressMore} />);
  expect(getRowIds()).toEqual(['Articles_2_1', 'Articles_2_2']);
  expect(screen.queryByText('Flights')).toBeNull();
  fireEvent.press(screen.getByText('First'));
  fireEvent.press(screen.getByText('cx_helpcenter_more_articles'));
  expect(handlePressArticle.mock.calls).toEqual([['slug-First']]);
  expect(handlePressMore.mock.calls).toEqual([[]]);

  screen.rerender(<ArticleProductList {...block} showTitle handlePressMore={false} />);
  expect(screen.getByText('Flights')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a vote can change until voting ends, and stays to be seen', () => {
  const { uiGreenDark, uiBlueDark, lightPrimary, lightSecondary } = appResources.color;
  const onPress = jest.fn();
  render(<ArticleVote onPress={onPress} isVotingDisabled={false} />);
  const [yes, no] = screen.getAllByRole('button');
  const getFills = () => {
    const fills = drawnStyles().map(({ backgroundColor }) => backgroundColor);
    return [uiGreenDark, uiBlueDark].filter((color) => fills.includes(color));
  };
  const getIconColors = () =>
    screen.root
      .findAllByProps({ width: 16 }, { deep: false })
      .flatMap(({ props }) => props.accentColor ?? []);

  expect([getFills(), getIconColors()]).toEqual([[], [uiGreenDark, uiBlueDark]]);
  fireEvent.press(no);
  expect([getFills(), getIconColors()]).toEqual([[uiBlueDark], [lightSecondary, lightSecondary]]);
  fireEvent.press(yes);
  expect([getFills(), getIconColors()]).toEqual([[uiGreenDark], [lightPrimary, lightPrimary]]);

  screen.rerender(<ArticleVote onPress={onPress} isVotingDisabled />);
  fireEvent.press(no);
  expect(onPress.mock.calls).toEqual([['No'], ['Yes']]);
  expect(getFills()).toEqual([uiGreenDark]);
});

test('an article is offered in every language but its own', () => {
  const onPress = jest.fn();
  render(
    <ArticleLanguageSwitcher
      lang={['en_ID', 'id_ID']}
      selectedLang="en"
      title="Language"
      onPress={onPress}
    />,
  );
  fireEvent.press(screen.getByTestId('button_change_lang_en'));
  fireEvent.press(screen.getByTestId('button_change_lang_id'));
  expect(onPress.mock.calls).toEqual([['id']]);
});

test('all of a path but its end leads somewhere', () => {
  const handlePress = jest.fn();
  const items = ['Help', 'Flights', 'Refunds'].map((text) => ({
    text,
    route: { routeName: `Cx/${text}` },
  }));
  render(<HelpCenterBreadcrumb items={items} handlePress={handlePress} />);
  expect(screen.getAllByText('/')).toHaveLength(2);
  for (const index of [0, 1, 2]) {
    fireEvent.press(screen.getByTestId(`cx_helpcenter_breadcrumb_${index}`));
  }
  expect(handlePress.mock.calls).toEqual([[items[0].route], [items[1].route]]);
});

test('what else the information popup is given reaches its modal', () => {
  const onBackdropPress = jest.fn();
  render(
    <ArticleModalInfoPopup
      visibility
      titleText="Sent"
      descriptionText="We will reply soon."
      primaryButtonText="OK"
      onPrimaryButtonPress={() => {}}
      onBackdropPress={onBackdropPress}
    />,
  );
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
});
