import type { RequestAnswer } from '@/platform/requests/sendRequest';
import { demandContent } from '@/shared/queries/noContent';
import { contentService } from '@/shared/services/clients/contentService';

const UNIVERSAL_PAGE_API_GET_DETAIL = '/v1/universal-pages/render';

export interface UniversalPageAnswer {
  /** "NOT_FOUND" when there is no such page. */
  status?: string;
  title?: string;
  pageData?: { pageId?: string };
  /** A view description as JSON. */
  content?: string;
}

type PageDetail =
  | { success: true; data: RequestAnswer<UniversalPageAnswer> }
  | { success: false; data?: undefined };

export async function fetchPageDetail(path: string): Promise<PageDetail> {
  try {
    const data = await contentService.fetch<UniversalPageAnswer>(
      'POST',
      UNIVERSAL_PAGE_API_GET_DETAIL,
      { url: path },
    );
    return demandContent(data.data).status === 'NOT_FOUND'
      ? { success: false }
      : { success: true, data };
  } catch {
    return { success: false };
  }
}
