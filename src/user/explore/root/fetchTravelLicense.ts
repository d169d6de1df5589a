import { GET_CR } from '@/shared/content/contentPaths';
import type { ContentTexts } from '@/shared/content/useContentResource';
import { contentService } from '@/shared/services/clients/contentService';

const KEY = 'travelLicense';

/** Under which licences travel is sold in the user's country. The service names the key where it has no text. */
export async function fetchTravelLicense(): Promise<string | null> {
  const { data } = await contentService.fetch<ContentTexts | undefined>('POST', GET_CR, {
    GeneralLayout: [KEY],
  });
  const text = data?.GeneralLayout?.[KEY];
  return text && text !== KEY ? text : null;
}
