/*
 * Shows the parts of the help center home page, with small stateful wrappers that make the effect
 * of a press or scroll visible on screen. A pressed category becomes the heading, the transaction
 * in view is added to the article list's title, and the search banner counts its presses in the
 * placeholder. Products come from the sample backend's table, repeated to reach any wanted count,
 * so the category grid can be seen with 12 and with 25 entries.
 */
import { useState } from 'react';
import { ArticleList } from '@/cx/helpcenter-kit/ArticleList';
import { ArticleListLoading } from '@/cx/helpcenter-kit/ArticleListLoading';
import { HelpCenterCategories } from '@/cx/helpcenter-kit/HelpCenterCategories';
import { HelpCenterPopUp } from '@/cx/helpcenter-kit/HelpCenterPopUp';
import { HomepageSearchBanner } from '@/cx/helpcenter-kit/HomepageSearchBanner';
import { TransactionList } from '@/cx/helpcenter-kit/TransactionList';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { getText } from '@/localisation/i18nFacade';
import { productIcon, products } from '../../backend/cx/products';
import { PageSample } from '../PageSample';
import { sampleTexts } from '../sampleTexts';

interface Product {
  title: string;
  imageUrl: string;
}

/**
 * The list parts don't know the product's shape; they read picture and label through these
 * functions, which the grid and the popup share.
 */
const extractors = {
  imageUrlExtractor: ({ imageUrl }: Product) => imageUrl,
  labelExtractor: ({ title }: Product) => title,
};

/** The products that there are, again and again. */
const listProducts = (count: number): Product[] => {
  const names = Object.keys(products);
  return Array.from({ length: count }, (_, index) => {
    // The index wraps around the names: with 8 of them, index 8 gives the first again and index 11
    // the fourth. The table must not be empty, as a remainder by zero would give no name to look
    // up.
    const name = names[index % names.length];
    return { title: products[name].title, imageUrl: productIcon(name) };
  });
};

function Categories({ count }: { count: number }) {
  // Empty until a product is pressed, and then the heading falls back to the localised title.
  const [pressed, setPressed] = useState('');
  const [isPopupShown, setIsPopupShown] = useState(false);
  // Hides the imported table of the same name inside this function; here it means the props that
  // the grid and the popup have in common.
  const products = {
    ...extractors,
    data: listProducts(count),
    // A press in either the grid or the popup lands here. It changes the grid's heading and leaves
    // the popup open.
    onPressProduct: ({ title }: Product) => setPressed(title),
  };
  return (
    <>
      <HelpCenterCategories
        {...products}
        title={pressed || getText('cx_helpcenter_explore_by_category_title')}
        onPressViewAll={() => setIsPopupShown(true)}
      />
      <HelpCenterPopUp
        {...products}
        title={getText('cx_helpcenter_explore_by_category_others')}
        visibility={isPopupShown}
        onClose={() => setIsPopupShown(false)}
      />
    </>
  );
}

function Transactions() {
  // Undefined until the list first reports an item. The title uses ?? rather than ||, so that a
  // reported 0, the id of the first transaction, still shows.
  const [viewed, setViewed] = useState<number>();
  // Pressing a transaction flips this, which unmounts the article list or mounts it afresh.
  const [isListShown, setIsListShown] = useState(true);
  const { title, line, paragraph } = sampleTexts();
  const articles = [line, title, paragraph].map((text, index) => ({
    slug: `${index}`,
    title: text,
  }));
  // Each pair of status and text becomes a row whose id is its index, 0 to 2, so the subtitles
  // also differ. The status code doubles as the visible status text.
  return (
    <>
      <TransactionList
        data={[
          ['TRANSACTION_SUCCESS', title],
          ['TRANSACTION_PROCESSING', line],
          ['TRANSACTION_FAILED', paragraph],
        ].map(([transactionStatus, text], id) => ({
          id,
          icon: { uri: '/host/pictures/products/flight.svg' },
          title: text,
          subtitle: `1180420351 · ${id}`,
          transactionStatus,
          status: transactionStatus,
        }))}
        onPress={() => setIsListShown((isShown) => !isShown)}
        onViewableItemsChanged={setViewed}
      />
      {isListShown && (
        <ArticleList
          isDefaultFaq={false}
          faqList={articles}
          title={`${getText('cx_helpcenter_articles_related')} ${viewed ?? ''}`}
          otherProblem={getText('cx_helpcenter_other_problem')}
          onPressArticle={() => {}}
        />
      )}
    </>
  );
}

function Banner() {
  // Unlike the viewed transaction above, 0 is hidden by ||, so the placeholder starts without a
  // number and shows 1 after the first press.
  const [count, setCount] = useState(0);
  return (
    <HomepageSearchBanner
      imageBanner={{ uri: '/host/pictures/beach.jpg' }}
      imageIcon={<SearchIcon />}
      placeholder={`${getText('cx_helpcenter_search_box_placeholder')} ${count || ''}`}
      onPressSearch={() => setCount(count + 1)}
    />
  );
}

export default function HelpCenterHomeSamples() {
  const { title, line } = sampleTexts();
  return (
    <>
      <PageSample label="HomepageSearchBanner">
        <Banner />
      </PageSample>
      <PageSample label="TransactionList over its ArticleList">
        <Transactions />
      </PageSample>
      <PageSample label="ArticleList of popular topics">
        <ArticleList
          faqList={[title, line].map((text) => ({ slug: text, title: text }))}
          title={getText('cx_helpcenter_faq_section_title')}
          onPressArticle={() => {}}
        />
      </PageSample>
      <PageSample label="ArticleListLoading">
        <ArticleListLoading />
      </PageSample>
      <PageSample label="HelpCenterCategories, 12 products">
        <Categories count={12} />
      </PageSample>
      <PageSample label="HelpCenterCategories, 25 products, with HelpCenterPopUp">
        <Categories count={25} />
      </PageSample>
    </>
  );
}
