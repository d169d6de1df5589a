import { useQuery } from '@tanstack/react-query';
import { FETCH_METHOD, GET_CR } from '@/cx/shared/cxConstants';
import { contentService } from '@/shared/services/clients/contentService';
import type { ContentTexts } from './contactUsData';

interface ContentResourceOptions {
  /** The keys of the wanted texts, by page. */
  key: Record<string, readonly string[]>;
  enabled?: boolean;
}

/** Texts that the content service holds. */
export function useContentResource({ key, enabled = true }: ContentResourceOptions) {
  const pages = Object.entries(key).sort(([a], [b]) => (a < b ? -1 : 1));
  return useQuery({
    queryKey: ['contentResource', pages],
    enabled,
    retry: 0,
    async queryFn() {
      const { data } = await contentService.fetch<ContentTexts>(FETCH_METHOD, GET_CR, key);
      return data ?? null;
    },
  });
}
