import { queryOptions } from '@tanstack/react-query';
import { demandContent } from '@/shared/queries/noContent';
import { actionFetchProduct, getReadable } from './helpCenterProductActions';

/** A product that the help center has articles on. */
export interface HelpCenterProduct {
  slug: string;
  title: string;
  imageUrl?: string;
  /** What leads to its page. */
  deepLink?: string;
}

/** The products of the help center, which its home page and the contact-us page share. */
export const productListQuery = (lang: string, country: string) =>
  queryOptions({
    queryKey: ['helpCenter', 'productList', lang, country],
    async queryFn() {
      const { data } = await actionFetchProduct<{ categories?: HelpCenterProduct[] }>(
        lang,
        country,
      );
      return { categories: getReadable(demandContent(data).categories) };
    },
  });
