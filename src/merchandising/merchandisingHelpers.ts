import { generateUuid } from '@/platform/generateUuid';
import { qsToObject } from '@/shared/links/queryStringUtil';

const WATCH_PAGES = 'https://www.youtube.com/';
const SHORT_LINKS = 'https://youtu.be/';

/** Ties together the tracking events of one page view. */
export const generateMerchPageId = generateUuid;

/** The id of a video by its address at the video site. */
export function getYoutubeVideoId(url: string): string | undefined {
  if (url.startsWith(WATCH_PAGES)) return qsToObject(url).v;
  if (url.startsWith(SHORT_LINKS)) return url.split('?', 1)[0].split('/').at(-1);
  return undefined;
}
