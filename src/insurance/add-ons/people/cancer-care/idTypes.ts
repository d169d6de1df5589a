import type { Rule } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import type { IdPhotoGroup } from '@/insurance/add-ons/people/healthContact';

interface IdType {
  /** How long a number is. */
  length?: number;
  hasLetters?: boolean;
  /** Whether it never expires, so that its day of issue is asked for. */
  isEndless?: boolean;
}

const idTypes = {
  CMND: { length: 9, isEndless: true },
  CCCD: { length: 12 },
  PASSPORT: { hasLetters: true },
} satisfies Record<string, IdType>;

/** What is true of a kind of document. Of one that isn't known, the number has digits only. */
export const getIdType = (value: string): IdType =>
  Object.hasOwn(idTypes, value) ? idTypes[value as keyof typeof idTypes] : {};

export const listNumberRules = ({ length, hasLetters }: IdType): Rule[] => [
  hasLetters ? validators.alphanumericOnly : validators.numberOnly,
  ...(length ? [validators.exactLength(length)] : []),
];

/** The group of the passport has a name of its own, which only the backend knows. */
export const findPhotoGroup = (groups: IdPhotoGroup[] = [], idType: string) =>
  groups.find(({ value = '' }) =>
    idType === 'PASSPORT' ? value !== 'CMND' && value !== 'CCCD' : value === idType,
  );
