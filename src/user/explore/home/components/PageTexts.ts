import type { ContentResource } from '@/user/explore/article/articleFeed';

/** The texts that all pages on which articles are found have in common, as the backend words them. */
export interface PageTexts {
  exploreCR: ContentResource;
  newsletterCr: ContentResource;
}
