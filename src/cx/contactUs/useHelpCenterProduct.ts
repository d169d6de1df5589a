import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { type HelpCenterProduct, productListQuery } from '@/cx/shared/productListQuery';
import { FeatureControlDataType, useFeatureControl } from '@/cx/shared/useFeatureControl';
import { UserProviderModule } from '@/platform/UserProviderModule';

const PRODUCT_LIMIT = 4;

/** The help center's most wanted products in the customer's country. */
export function useHelpCenterProduct() {
  const [[language, country = '']] = useState(() => UserProviderModule.getLocale().split('_'));
  const products = useQuery(productListQuery(language, country));
  // The slugs of each country, in the order in which they are shown.
  const popular = useFeatureControl<Record<string, unknown>>({
    featureControlName: 'cc/hcn/contact-us/popular-topics-product',
    type: FeatureControlDataType.JSON,
  });

  const displayedProduct = useMemo(() => {
    const slugs = popular.data?.[country.toLowerCase()];
    const categories = products.data?.categories;
    if (!Array.isArray(slugs) || !Array.isArray(categories)) return [];
    return slugs
      .slice(0, PRODUCT_LIMIT)
      .map((slug) => categories.find((category) => category.slug === slug))
      .filter((category): category is HelpCenterProduct => Boolean(category?.title));
  }, [popular.data, products.data, country]);

  return { displayedProduct, isLoading: products.isLoading || popular.isLoading };
}
