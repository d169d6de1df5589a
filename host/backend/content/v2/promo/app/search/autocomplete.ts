import { sample } from '@host/sample';
import type { PromoSuggestionsAnswer } from '@/promo/search/promoSearchQueries';
import { findPromotions } from '../../../../promotions';

interface Suggestions {
  data: { keyword: string };
  answer: PromoSuggestionsAnswer;
}

export default sample<Suggestions>(({ data }) => ({
  items: findPromotions(data.keyword)
    .slice(0, 6)
    .map(({ title, id, startTime, endTime }) => ({
      title,
      urlPath: `/promo/${id}`,
      startTime,
      endTime,
    })),
}));
