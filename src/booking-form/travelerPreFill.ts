import { isRecord } from '@/platform/isRecord';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import type { AutofillEntry, AutofillItem } from '@/view-description/autofill/types';
import type { TravelerPickerAutoFill } from './bookingRecords';

/** A field of a form, with what a pre-fill holds for it. */
interface PreFillField {
  id?: string;
  /** The ids that lead to its value, the form's first. */
  path: string[];
  value: unknown;
  isHidden: boolean;
}

type Form = readonly ViewDescriptionNode[];

const suggestionsOf = (entry: AutofillEntry | null | undefined): AutofillItem[] =>
  (entry?.type === 'AUT' && entry.list) || [];

function readAt(record: unknown, path: string[]): unknown {
  return path.reduce((value, name) => (isRecord(value) ? value[name] : undefined), record);
}

function writeAt(record: Record<string, unknown>, [name, ...rest]: string[], value: unknown): void {
  if (rest.length === 0) {
    record[name] = value;
    return;
  }
  const inner = isRecord(record[name]) ? record[name] : {};
  record[name] = inner;
  writeAt(inner, rest, value);
}

function listFields(preFill: TravelerFormData, form: Form, path: string[] = []): PreFillField[] {
  return form.flatMap(({ id = '', type, componentName, children = [] }) => {
    const ownPath = [...path, id];
    const inner = listFields(preFill, children, type === 'FORM' ? ownPath : path);
    if (type !== 'FIELD') return inner;
    const value = readAt(preFill, ownPath);
    return [{ id, path: ownPath, value, isHidden: componentName === 'HiddenField' }, ...inner];
  });
}

/** Takes out what the hidden fields of a form would carry along. Changes the pre-fill itself. */
export function cleanUpPreFillData(preFill: TravelerFormData, form: Form): void {
  for (const { isHidden, value, path } of listFields(preFill, form)) {
    if (isHidden && value) writeAt(preFill, path, undefined);
  }
}

/** Everything that choosing a suggestion fills in, by the ids of the fields. */
const listFilled = ({ autoFill }: AutofillItem): [id: string, value: unknown][] =>
  Object.entries(autoFill ?? {}).flatMap(([id, entry]) => {
    const source: AutofillItem | null = entry?.type === 'AUT' ? suggestionsOf(entry)[0] : entry;
    return isRecord(source) ? [[id, source.value], ...listFilled(source)] : [];
  });

const toComparable = (name: unknown) => String(name).trim().toLowerCase();

/** Whether a suggestion has another name than the person of a pre-fill, as far as both have one. */
const isSomebodyElse = (item: AutofillItem, { travelerForm }: TravelerFormData) =>
  listFilled(item).some(([id, name]) => {
    if (id !== 'name.first' && id !== 'name.last' && id !== 'name.full') return false;
    const known = travelerForm?.[id];
    return Boolean(known && name) && toComparable(known) !== toComparable(name);
  });

/**
 * Looks the person of a pre-fill up among the suggestions of a form, and fills what is still empty with what is
 * known of that person. Changes the pre-fill itself.
 */
export function enrichPreFillData(
  preFill: TravelerFormData,
  autofill: TravelerPickerAutoFill,
  form: Form,
): void {
  const fields = listFields(preFill, form);

  for (const [id, entry] of Object.entries(autofill)) {
    const known = fields.filter((field) => field.id === id && field.value);
    const person = suggestionsOf(entry).find(
      (item) =>
        isRecord(item) &&
        known.some(({ value }) => value === item.value) &&
        !isSomebodyElse(item, preFill),
    );
    for (const [filledId, value] of person ? listFilled(person) : []) {
      const field = fields.find((other) => other.id === filledId);
      if (field && !field.value) writeAt(preFill, field.path, value);
    }
  }
}
