import type { PromoTime } from '@/promo/shared/promoUtils';
import { usePromoPages } from '@/promo/shared/usePromoPages';
import { useSearch } from '@/shared/queries/useSearch';
import { contentRequest } from '@/shared/services/clients/contentService';

export interface PromoSearchSuggestion {
  title?: string;
  /** The promotion's link, with or without its scheme. */
  urlPath?: string;
  startTime?: PromoTime;
  endTime?: PromoTime;
}

export interface PromoSuggestionsAnswer {
  items?: PromoSearchSuggestion[];
}

/** How long a text is before promotions are suggested for it. */
const MIN_LENGTH = 3;

const fetchSuggestions = contentRequest<{ keyword: string }, PromoSuggestionsAnswer>(
  '/v2/promo/app/search/autocomplete',
);

/** The promotions whose names go on like the text as it stands; each further letter asks at once. */
export const usePromoSearchAutocomplete = (keyword: string) =>
  useSearch({
    queryKey: ['searchAutoComplete'],
    text: keyword,
    search: async (text) => (await fetchSuggestions({ keyword: text })).items ?? [],
    delay: 0,
    minLength: MIN_LENGTH,
  });

export interface PromoSearchFilter {
  keyword: string;
  /** What a product narrows the search to. */
  filter: string[];
}

export const usePromoSearchResults = (filter: PromoSearchFilter) =>
  usePromoPages({
    path: '/v2/promo/app/search',
    filter,
    enabled: filter.keyword !== '' || filter.filter.length > 0,
  });
