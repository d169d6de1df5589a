import type { FaqArticle } from '@/cx/contactUs/data/contactUsData';
import { GET_CR, GET_IR } from '@/shared/content/contentPaths';
import { contentService } from '@/shared/services/clients/contentService';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';
import {
  FETCH_METHOD,
  GET_ANCHOR_BY_PRODUCT,
  GET_FAQ_ARTICLE,
  GET_SORTABLE_RESOURCE,
} from './cxConstants';
import { helpCenterService } from './helpCenterService';

/** An entry of a list that the help center's editors keep in order. */
export interface SortableResource {
  displayName?: string;
  iconUrl?: string;
  keyword?: string;
  description?: string;
  metadata?: {
    status?: string;
    /** Where a button leads: a link of the app, or else a web page. */
    deepLink?: string;
    mobileUrl?: string;
  } | null;
}

export async function actionFetchSortableResource(type: string) {
  const { data } = await helpCenterService.fetch<{ results?: SortableResource[] } | null>(
    FETCH_METHOD,
    GET_SORTABLE_RESOURCE,
    { type },
  );
  return data;
}

/** The numbers that are only for customers with priority access. */
export const actionFetchPhoneNumberVip = async () =>
  (await actionFetchSortableResource('quorvanta_phone_number_vip'))?.results;

/** The title above frequent questions. */
export async function actionFetchContentResource() {
  const { data } = await contentService.fetch<{ HCNResource?: { FAQSectionTitle?: string } }>(
    FETCH_METHOD,
    GET_CR,
    { HCNResource: ['FAQSectionTitle'] },
  );
  return data?.HCNResource?.FAQSectionTitle;
}

/** The address of the picture beside frequent questions. */
export async function actionFetchImageResource() {
  const { data } = await contentService.fetch<{
    HCNImageResource?: { FAQImage?: { link?: string } };
  }>(FETCH_METHOD, GET_IR, { imageResources: { HCNImageResource: ['FAQImage'] } });
  return data?.HCNImageResource?.FAQImage?.link;
}

export const actionFetchSelfServiceButtonList = async (product: string) =>
  (await actionFetchSortableResource(`${product}_hc_self_service_button`))?.results;

export async function actionFetchFaqArticles(body: object) {
  const { data } = await helpCenterService.fetch<{ articles?: FaqArticle[] } | null>(
    FETCH_METHOD,
    GET_FAQ_ARTICLE,
    body,
  );
  return data?.articles;
}

/** What the backend doesn't know counts as a page that isn't there. */
export function demandFound<Answer extends { state?: string } | null | undefined>(answer: Answer) {
  if (answer?.state === 'FAILED') {
    const response = { status: httpErrorCodes.HTTP_ERROR_PAGE_NOT_FOUND };
    throw Object.assign(new Error('There is no such page.'), { response });
  }
  return answer;
}

export async function actionFetchAnchorByProduct<Answer extends { state?: string }>(body: object) {
  const { data } = await helpCenterService.fetch<Answer>(FETCH_METHOD, GET_ANCHOR_BY_PRODUCT, body);
  return demandFound(data);
}
