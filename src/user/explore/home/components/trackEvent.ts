import type { ArticleEvent } from '@/article-kit/ArticleTracker';

/** Reports an event as one of the page around. */
export type TrackEvent = (event: ArticleEvent) => void;
