import type { QueryKey } from '@tanstack/react-query';
import { useId } from 'react';
import { usePages } from '@/shared/queries/usePages';
import { contentRequest } from '@/shared/services/clients/contentService';
import type { MinimumTransaction, PromoTime } from './promoUtils';

export interface PromoListItem {
  id: string;
  imageUrl?: string;
  startTime?: PromoTime;
  endTime?: PromoTime;
  minTransaction?: MinimumTransaction;
  /** Opens the promotion. */
  urlPath?: string;
}

export interface PromoListPage {
  items?: PromoListItem[];
  /** How many promotions there are in all. */
  totalItem?: number;
}

export interface Pagination {
  /** The first page has the number 1. */
  page: number;
  limit: number;
}

const PAGE_SIZE = 15;

/** Milliseconds for which a list stays at hand once another filter or another text has taken its place. */
const KEPT_FOR = 300_000;

interface PromoPagesOptions {
  /** Where the list comes from. */
  path: string;
  /** What is in it: all that the requests say beside the page. */
  filter: object;
  enabled: boolean;
}

export type PromoPages = ReturnType<typeof usePromoPages>;

/** A list of promotions, page by page. Each visit of a screen begins it anew. */
export function usePromoPages({ path, filter, enabled }: PromoPagesOptions) {
  const queryKey: QueryKey = [path, filter, useId()];
  const fetchList = contentRequest<object, PromoListPage>(path);
  return usePages({
    queryKey,
    enabled,
    gcTime: KEPT_FOR,
    start: 1,
    fetchPage(page: number) {
      const pagination: Pagination = { page, limit: PAGE_SIZE };
      return fetchList({ ...filter, pagination });
    },
    getItems: ({ items }) => items,
    getNext({ totalItem = 0 }, pages) {
      const loaded = pages.reduce((count, { items = [] }) => count + items.length, 0);
      return totalItem > loaded ? pages.length + 1 : null;
    },
  });
}
