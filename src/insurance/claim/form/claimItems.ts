import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import { getRandomString } from '@/shared/forms/bookingFormUtils';
import type { ClaimFormAnswers, ClaimFormSection } from './claimFormRecords';

/** What is filled in at a time: the flight, or one of several lost bags. */
export interface ClaimItem {
  id: string;
  /** Missing while nothing is filled in. */
  value?: ReusableComponentAnswer[];
}

/** By the type of their section. */
export type ClaimItems = Record<string, ClaimItem[]>;

export const createItem = (): ClaimItem => ({ id: getRandomString() });

export const isMultiple = ({ formType }: ClaimFormSection) => formType === 'MULTIPLE';

/** The sections that are asked. */
export const getAskedSections = (sections: readonly ClaimFormSection[] = []) =>
  sections.filter((section) => section.formType === 'SINGLE' || isMultiple(section));

/** Each section begins with one empty item. */
export const createItems = (sections: readonly ClaimFormSection[]): ClaimItems =>
  Object.fromEntries(sections.map(({ sectionType }) => [sectionType, [createItem()]]));

export const generateClaimFormAnswers = (widgets: ClaimItems): ClaimFormAnswers[] =>
  Object.entries(widgets).map(([sectionType, items]) => ({
    sectionType,
    formAnswers: items.map(({ value }) => ({ answers: value })),
  }));
