import { createFetcherMiddleware } from '@/platform/requests/createFetcherMiddleware';
import { contentService } from '@/shared/services/clients/contentService';

/** The client that the store of the root offers beside those of every store. */
export const userMiddlewares = [
  createFetcherMiddleware({ userContentService: () => contentService }),
];
