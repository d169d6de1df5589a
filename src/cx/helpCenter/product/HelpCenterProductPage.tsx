import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { withHelpCenterFeatureControl } from '@/cx/helpCenter/withHelpCenterFeatureControl';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { DEEPLINK_HELPCENTER, PAGE_NAME } from '@/cx/shared/cxConstants';
import { type CxPageProps, withCxPage } from '@/cx/shared/withCxPage';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ProductTopics } from './ProductTopics';
import { productFaqQuery, productQuery } from './productQueries';

/** What the help center knows of one product, by topic. */
function ProductPage(props: CxPageProps) {
  const { navigation, lang, country } = props;
  const product = navigation.getParam<string>('product', '');
  const anchor = navigation.getParam<string | undefined>('anchor');
  const topics = useQuery(productQuery(lang, country, product));
  const questions = useQuery(productFaqQuery(lang, country, product));
  // The topics are worth reading without the frequent questions, too.
  const faqArticles = questions.data ?? (questions.isError ? [] : undefined);
  const { handlePressMiddleware } = useMinimizedCallUtil({ navigation });

  const title = topics.data?.title ?? '';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the navigation is a new record each time.
  useEffect(() => {
    navigation.setParams({ title, deepLinkURL: `${DEEPLINK_HELPCENTER}/${product}` });
  }, [title, product]);

  return (
    <QueryPage queries={[topics, { ...questions, data: faqArticles }]}>
      {(page, articles) => (
        <ProductTopics
          // Other pages send customers back to this one for another topic, or another product.
          key={`${product}+${anchor}`}
          {...props}
          {...page}
          product={product}
          anchor={anchor}
          faqArticles={articles}
          leaveBy={handlePressMiddleware}
        />
      )}
    </QueryPage>
  );
}

const header = { getFirstParams: () => ({ pageName: PAGE_NAME.PRODUCT_PAGE }) };

export const HelpCenterProductPage = connectCxPage(
  wrapScreen(withCxPage(withHelpCenterFeatureControl(ProductPage), header)),
);
