import { useMemo } from 'react';
import type { MerchandisingContentOptions } from '@/merchandising/feed/MerchandisingLoader';
import { useMerchandisingContent } from '@/merchandising/feed/useMerchandisingContent';
import { replaceTokens, type TokenValues } from './replaceTokens';

interface MerchandisingFetcherOptions
  extends Pick<
    MerchandisingContentOptions,
    'storefront' | 'pageName' | 'page' | 'sectionsPerPage' | 'initialSections'
  > {
  /** Go along with the request, and into the texts of its answer. */
  params: TokenValues;
}

/** The sections of a merchandising page, as they came and with what only the app knows in their texts. */
export function useMerchandisingFetcher(options: MerchandisingFetcherOptions) {
  const { params } = options;
  const [{ state, sections }] = useMerchandisingContent(options);
  const replacedParamsSections = useMemo(() => replaceTokens(sections, params), [sections, params]);
  return { state, sections, replacedParamsSections };
}
