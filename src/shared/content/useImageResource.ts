import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { safeAwait } from '@/platform/safeAwait';
import { GET_IR } from '@/shared/content/contentPaths';
import { contentService } from '@/shared/services/clients/contentService';

/** Pictures by group and name. One that the service doesn't know is missing. */
export type ImageResources = Partial<Record<string, Partial<Record<string, { link?: string }>>>>;

interface ImageResourceOptions
  extends Omit<UseQueryOptions<ImageResources | null>, 'queryKey' | 'queryFn'> {
  /** The names of the wanted pictures, by group. */
  key: Record<string, readonly string[]>;
}

/** The addresses of pictures that the content service holds. */
export const useImageResource = ({ key, ...options }: ImageResourceOptions) =>
  useQuery({
    queryKey: ['imageResource', JSON.stringify(key)],
    retry: 0,
    async queryFn() {
      const [response, error] = await safeAwait(
        contentService.fetch<ImageResources>('POST', GET_IR, { imageResources: key }),
      );
      if (error) throw new Error(error.message);
      return response.data ?? null;
    },
    ...options,
  });
