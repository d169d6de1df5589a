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

  function apply({ autoFill }: AutofillItem): void {
    for (const [id, entry] of Object.entries(autoFill ?? {})) {
      const source: AutofillItem | null = entry?.type === 'AUT' ? suggestionsOf(entry)[0] : entry;
      if (!isRecord(source)) continue;
      const field = fields.find((other) => other.id === id);
      if (field && !field.value) writeAt(preFill, field.path, source.value);
      apply(source);
    }
  }

  for (const [id, entry] of Object.entries(autofill)) {
    const known = fields.filter((field) => field.id === id && field.value);
    const person = suggestionsOf(entry).find(
      (item) => isRecord(item) && known.some(({ value }) => value === item.value),
    );
    if (person) apply(person);
  }
}
