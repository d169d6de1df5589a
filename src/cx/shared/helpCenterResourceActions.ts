import { GET_CR, GET_IR } from '@/shared/content/contentPaths';
import { contentRequest } from '@/shared/services/clients/contentService';
import { httpErrorCodes } from '@/shared/services/httpErrorCodes';
import {
  FETCH_METHOD,
  GET_ANCHOR_BY_PRODUCT,
  GET_FAQ_ARTICLE,
  GET_SORTABLE_RESOURCE,
} from './cxConstants';
import type { FaqArticle } from './helpCenterProductActions';
import { helpCenterRequest, helpCenterService } from './helpCenterService';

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

/** The answer may be empty where the editors keep no such list. */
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

const fetchTexts = contentRequest<
  { HCNResource: string[] },
  { HCNResource?: { FAQSectionTitle?: string } }
>(GET_CR);

/** The title above frequent questions. */
export const actionFetchContentResource = async () =>
  (await fetchTexts({ HCNResource: ['FAQSectionTitle'] })).HCNResource?.FAQSectionTitle;

const fetchImages = contentRequest<
  { imageResources: { HCNImageResource: string[] } },
  { HCNImageResource?: { FAQImage?: { link?: string } } }
>(GET_IR);

/** The address of the picture beside frequent questions. */
export const actionFetchImageResource = async () =>
  (await fetchImages({ imageResources: { HCNImageResource: ['FAQImage'] } })).HCNImageResource
    ?.FAQImage?.link;

export const actionFetchSelfServiceButtonList = async (product: string) =>
  (await actionFetchSortableResource(`${product}_hc_self_service_button`))?.results;

const fetchFaqArticles = helpCenterRequest<object, { articles?: FaqArticle[] }>(GET_FAQ_ARTICLE);

export const actionFetchFaqArticles = async (body: object) =>
  (await fetchFaqArticles(body)).articles;

/** What the backend doesn't know counts as a page that isn't there. */
export function demandFound<Answer extends { state?: string }>(answer: Answer) {
  if (answer.state === 'FAILED') {
    const response = { status: httpErrorCodes.HTTP_ERROR_PAGE_NOT_FOUND };
    throw Object.assign(new Error('There is no such page.'), { response });
  }
  return answer;
}

export const actionFetchAnchorByProduct = async <Answer extends { state?: string }>(body: object) =>
  demandFound(await helpCenterRequest<object, Answer>(GET_ANCHOR_BY_PRODUCT)(body));
