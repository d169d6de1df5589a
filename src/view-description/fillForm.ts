import type { FieldObject, FormObject, FormValues } from '@/form-kit/types';
import { isRecord } from '@/platform/isRecord';
import { isSameContent } from '@/platform/isSameContent';
import { textOf } from '@/platform/viewDescription/takeNodes';

/** What each form was last filled with. */
const lastFillings = new WeakMap<FormObject, FormValues>();

/** Whether a field holds only what it started with, or what it was last filled with. */
function isUntouched(field: FieldObject, filled: unknown): boolean {
  if (!field.fields) return !field.isDirty || isSameContent(field.getValue(), filled);
  const filledFields = isRecord(filled) ? filled : {};
  return Object.entries(field.fields).every(
    ([name, inner]) => !inner || isUntouched(inner, filledFields[name]),
  );
}

/**
 * Fills a form with what is new since it was last filled. What the user entered stays. A field of several parts takes
 * a record only.
 */
export function fillForm(
  form: FormObject,
  values: FormValues,
  reportFault?: (fault: string) => void,
): void {
  const lastValues = lastFillings.get(form) ?? {};
  lastFillings.set(form, values);
  const news = Object.entries(values).filter(([name, value]) => {
    if (isSameContent(value, lastValues[name])) return false;
    const field = form.fields[name];
    if (field?.fields && value != null && !isRecord(value)) {
      reportFault?.(`the field "${name}" can't hold ${textOf(value)}`);
    }
    return !field || isUntouched(field, lastValues[name]);
  });
  form.setValue(Object.fromEntries(news));
}
