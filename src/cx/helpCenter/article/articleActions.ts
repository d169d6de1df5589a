import { GET_ARTICLE_DETAIL, GET_ARTICLE_REDIRECTION } from '@/cx/shared/cxConstants';
import { demandFound } from '@/cx/shared/helpCenterResourceActions';
import { helpCenterRequest } from '@/cx/shared/helpCenterService';
import type { FieldValues, ViewDescriptionNode } from '@/platform/viewDescription/types';
import { GET_CR } from '@/shared/content/contentPaths';
import { demandContent } from '@/shared/queries/noContent';
import { contentRequest } from '@/shared/services/clients/contentService';
import { post } from '@/shared/services/post';

export interface HelpCenterArticleDetail {
  id?: string | number;
  pageTitle?: string;
  /** "ARTICLE", or else a page with a form. */
  pageType?: string;
  components?: ViewDescriptionNode[];
  /** The languages in which the article exists. */
  localeAvailability?: string[];
  url?: string;
  /** Where the form goes: a whole address. */
  formTarget?: string;
  /** "FAILED" where there is no such article. */
  state?: string;
}

const fetchRedirection = helpCenterRequest<
  { slug: string },
  { result?: { redirectionTo?: string } }
>(GET_ARTICLE_REDIRECTION);

/** Where an article has moved to, if it has: the parts of its new path, joined by "/". */
export const actionFetchArticleRedirection = async (slug: string) =>
  (await fetchRedirection({ slug })).result;

const fetchArticleDetail = helpCenterRequest<
  { lang: string; country: string | null; slug: string },
  HelpCenterArticleDetail
>(GET_ARTICLE_DETAIL);

export const actionFetchArticleDetail = async (body: Parameters<typeof fetchArticleDetail>[0]) =>
  demandFound(await fetchArticleDetail(body));

/** The texts around the vote on an article; the lists of reasons are JSON. */
const VOTE_TEXTS = [
  'ArticleVoteYesOptions',
  'ArticleVoteNoOptions',
  'ArticleVoteTrayTitle',
  'ArticleVoteTrayInputTitle',
  'ArticleVoteTraySubmitButtonText',
  'ArticleVoteTrayInputPlaceholderText',
  'ArticleVoteTrayFeedbackTitle',
  'ArticleVoteTrayInputFeedbackDescription',
  'ArticleVoteTrayInputFeedbackButtonText',
  'ArticleVoteTrayInputFeedbackNotificationTray',
] as const;

export type ArticleVoteResources = Partial<Record<(typeof VOTE_TEXTS)[number], string>>;

const fetchTexts = contentRequest<
  { HCNResource: typeof VOTE_TEXTS },
  { HCNResource?: ArticleVoteResources }
>(GET_CR);

export const actionFetchContentResource = async () =>
  (await fetchTexts({ HCNResource: VOTE_TEXTS })).HCNResource ?? {};

export interface SubmittedForm {
  /** The values of each form by its id. */
  formObject: Record<string, FieldValues>;
  /** Of the article that holds the form. */
  url?: string;
}

export interface FormSubmission {
  /** "SUCCESS", or else `message` says what is wrong. */
  submitStatus?: string;
  message?: string;
}

export const actionSubmitForm = async (formTarget: string, body: SubmittedForm) =>
  demandContent(await post<FormSubmission | null>(formTarget, body));
