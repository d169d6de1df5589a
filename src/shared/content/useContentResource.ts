import { useQuery } from '@tanstack/react-query';
import { GET_CR } from '@/shared/content/contentPaths';
import { contentService } from '@/shared/services/clients/contentService';

/** Texts by page and key; those that the backend doesn't know are missing. */
export type ContentTexts = Record<string, Record<string, string | undefined> | undefined>;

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
      const { data } = await contentService.fetch<ContentTexts>('POST', GET_CR, key);
      return data ?? null;
    },
  });
}
