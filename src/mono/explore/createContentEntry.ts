import type { ExploreFeedItem } from './exploreItems';

interface SeenOrPressed {
  /** The place in the whole list. */
  contentPosition?: number;
  /** The link that a press opens, where it isn't the post's own. */
  contentDestination?: string;
  /** Milliseconds in view; `null` for a press. */
  duration?: number | null;
}

/** How the tracking describes a post that was seen or pressed. What the post says of itself counts most. */
export const createContentEntry = (
  { id, title, deeplink, geo, media, recommendationId, metadata }: ExploreFeedItem,
  { contentPosition, contentDestination = deeplink, duration = null }: SeenOrPressed = {},
): Record<string, unknown> => ({
  contentId: id,
  contentTitle: title,
  ...(contentPosition !== undefined && { contentPosition }),
  contentDestination,
  geoTag: geo,
  isAutoPlay: media?.type === 'VIDEO',
  duration,
  recommendationId,
  mediaType: media?.type,
  ...metadata,
});
