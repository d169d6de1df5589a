import type { TextInk } from '@/kits/znk/controls/ZNKText';
import { getText } from '@/localisation/i18nFacade';
import { qsToObject } from '@/shared/links/queryStringUtil';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

/** A moment as promotions carry it: whatever the platform's dates can read. */
export type PromoTime = string | number | null | undefined;

/** Null leaves open whether there is a smallest purchase; where nothing is said, there is none. */
export type MinimumTransaction = { value?: number; currency?: string } | null | undefined;

export interface PromoPeriodLabel {
  label: string;
  ink: Extract<TextInk, 'primary' | 'positive' | 'alert'>;
}

const DAY = 86_400_000;
const SOON = 3;

/** When a promotion holds, in words as long as its start or its end is near. */
export function constructPromoDate(
  startTime: PromoTime,
  endTime: PromoTime,
  locale?: string,
): PromoPeriodLabel {
  const start = new Date(startTime || Number.NaN);
  const end = new Date(endTime || Number.NaN);
  if (Number.isNaN(start.getTime()) || Number.isNaN(end.getTime())) {
    return { label: getText('promo_card_time_all_time'), ink: 'primary' };
  }
  const daysToStart = daysUntil(start);
  if (isSoon(daysToStart)) {
    return {
      label: getText('promo_card_starts_in_label', { days: daysToStart }),
      ink: 'positive',
    };
  }
  const daysToEnd = daysUntil(end);
  if (isSoon(daysToEnd)) {
    return { label: getText('promo_card_ends_in_label', { days: daysToEnd }), ink: 'alert' };
  }
  return { label: rangeOf(start, end, locale), ink: 'primary' };
}

const daysUntil = (moment: Date) => Math.round((moment.getTime() - Date.now()) / DAY);
const isSoon = (days: number) => days > 0 && days <= SOON;

/** "3 - 28 Dec 2024": month and year stand once where both days share them. */
function rangeOf(start: Date, end: Date, locale?: string): string {
  const isSameYear = start.getFullYear() === end.getFullYear();
  const isSameMonth = isSameYear && start.getMonth() === end.getMonth();
  // Only the month is the locale's: some would count the years from another one, or write signs behind the numbers.
  const monthOf = (day: Date) => day.toLocaleDateString(locale, { month: 'short' });
  const first = [
    start.getDate(),
    !isSameMonth && monthOf(start),
    !isSameYear && start.getFullYear(),
  ];
  const last = [end.getDate(), monthOf(end), end.getFullYear()];
  return `${first.filter(Boolean).join(' ')} - ${last.join(' ')}`;
}

/** An empty text where a promotion says nothing of a smallest purchase. */
export function formatPromoCardPrice(minimum: MinimumTransaction): string {
  if (minimum === null) return '';
  if (!minimum?.value) return getText('promo_card_no_minimum_label');
  return currencyValueFormatter.format({ amount: minimum.value, currency: minimum.currency });
}

/** Texts of several words get a second line. */
export const isWhiteSpaceFound = (text: string) => text.includes(' ');

export const generateCategoryPageURL = (category: string, subcategory?: string) =>
  `quorvanta://promotion/l/${category}${subcategory ? `?subcategory=${subcategory}` : ''}`;

export const generateSearchPageURL = (query?: string) =>
  `quorvanta://promotion/l/search${query ? `?q=${query}` : ''}`;

/** What tracking reads of the link that opened a screen. */
export function getCampaign(deepLink: string | undefined) {
  const { utmId = '', utmSource = '', funnelId = '' } = qsToObject(deepLink);
  return { utmId, utmSource, funnelId };
}
