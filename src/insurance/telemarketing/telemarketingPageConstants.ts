import type { TextKey } from '@/localisation/i18nFacade';

/** The kinds of pages that offer a call when they are left. */
export const PAGE_IDENTIFIER = {
  LIFE_INSURANCE: 'LIFE_INSURANCE',
  CANCER_INSURANCE: 'CANCER_INSURANCE',
  CAR_INSURANCE: 'CAR_INSURANCE',
  HEALTH_INSURANCE: 'HEALTH_INSURANCE',
} as const;

export type PageIdentifier = keyof typeof PAGE_IDENTIFIER;

export const TITLE_MAP: Record<PageIdentifier, TextKey> = {
  LIFE_INSURANCE: 'ins_life_plan_list_title',
  CANCER_INSURANCE: 'ins_cancer_form_page_title',
  CAR_INSURANCE: 'ins_plan_list_header_title',
  HEALTH_INSURANCE: 'ins_plan_list_header_title',
};

/** Where the phone keeps until when no call is offered. */
export const STORAGE_KEY = 'HIDE_INSURANCE_CONFIRMATION_MODAL';
