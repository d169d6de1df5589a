import type { AutofillController } from '@/platform/viewDescription/types';

/** How a suggestion looks in its list. */
export interface SuggestionPicture {
  primaryText?: string;
  secondaryText?: string;
  thirdText?: string;
  thirdTextColor?: string;
  imageUrl?: string;
  /** A whole number of points, mostly as a text. */
  imageSize?: string | number;
}

/** A suggestion as a server sends it. */
export interface AutofillItem {
  /** What the field takes when this is chosen. */
  value?: unknown;
  /** Without it the suggestion is never shown. */
  picker?: SuggestionPicture | null;
  /** What choosing this does to other fields, by their ids. */
  autoFill?: Record<string, AutofillEntry | null> | null;
}

/** The suggestions of a field or, within a suggestion, the value of one. */
export interface AutofillEntry {
  type?: 'AUT' | 'VAL' | (string & {});
  list?: AutofillItem[];
  value?: unknown;
}

export type SuggestionConfig = Partial<Parameters<AutofillController['show']>[0]>;
