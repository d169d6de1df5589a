import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { withHelpCenterFeatureControl } from '@/cx/helpCenter/withHelpCenterFeatureControl';
import type { ArticleDrillDownItem } from '@/cx/helpcenter-kit/ArticleProductList';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { DEEPLINK_HELPCENTER, PAGE_NAME } from '@/cx/shared/cxConstants';
import { unescapeRouteParam } from '@/cx/shared/cxUrlHelpers';
import { getReadable } from '@/cx/shared/helpCenterProductActions';
import { type CxPageProps, withCxPage } from '@/cx/shared/withCxPage';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { type ArticleIndex, CategoryArticles, toProductCrumb } from './CategoryArticles';
import { type CategoryPageData, categoryQuery } from './categoryQuery';

/** The names of a category, or else a product's frequent questions, which its page hands over. */
interface CategoryParams {
  product?: string;
  anchor?: string;
  category?: string;
  isFaq?: boolean;
  productTitle?: string;
  faqTitle?: string;
  faqArticles?: ArticleDrillDownItem[];
}

/** A link may hold a name as people write it. */
const toSlug = (name = '') => unescapeRouteParam(name).toLowerCase().replace(' ', '-');

const describeFaq = ({
  product,
  productTitle = '',
  faqTitle = '',
  faqArticles,
}: CategoryParams): ArticleIndex => ({
  title: faqTitle,
  parents: [toProductCrumb(productTitle, { product })],
  groups: [{ articles: faqArticles }],
});

function describeCategory({
  title = '',
  parents = [],
  categories = [],
}: CategoryPageData): ArticleIndex {
  const groups = categories.flatMap(({ title, articles }) =>
    articles ? { title, articles: getReadable(articles) } : [],
  );
  return {
    title,
    parents: parents.flatMap((parent) => {
      if (!parent.slug || !parent.title) return [];
      const [product, anchor] = parent.slug.split('+');
      return toProductCrumb(parent.title, { product, anchor });
    }),
    groups: categories.length > 1 ? groups : groups.map(({ articles }) => ({ articles })),
  };
}

/** All articles of one category, or all frequent questions on a product. */
function CategoryPage(props: CxPageProps) {
  const { navigation, lang, country } = props;
  const params: CategoryParams = navigation.state.params ?? {};
  const { isFaq = false } = params;
  const names = [params.product, params.anchor, params.category].map(toSlug).filter(Boolean);
  const deepLinkURL = [DEEPLINK_HELPCENTER, ...names].join('/');
  const category = useQuery({
    ...categoryQuery(lang, country, names.join('+')),
    enabled: !isFaq,
    select: describeCategory,
  });
  const index = isFaq ? describeFaq(params) : category.data;
  useMinimizedCallUtil({ navigation });

  const title = index?.title ?? '';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the navigation is a new record each time.
  useEffect(() => navigation.setParams({ title, deepLinkURL }), [title, deepLinkURL]);

  return (
    <QueryPage queries={[{ ...category, data: index }]}>
      {(shown) => (
        <CategoryArticles
          key={deepLinkURL}
          {...props}
          {...shown}
          deepLinkURL={deepLinkURL}
          isLoadTracked={!isFaq}
        />
      )}
    </QueryPage>
  );
}

const header = { getFirstParams: () => ({ pageName: PAGE_NAME.CATEGORY_PAGE }) };

export const HelpCenterCategoryPage = connectCxPage(
  wrapScreen(withCxPage(withHelpCenterFeatureControl(CategoryPage), header)),
);
