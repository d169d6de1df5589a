import type { FieldObject, FormObject, FormValues } from '@/form-kit/types';
import { isRecord } from '@/platform/isRecord';
import { isSameContent } from '@/platform/isSameContent';

/** A field, or a form that stands for one, as the form kit hands it out. */
type Member = FieldObject & {
  isDirty?: boolean;
  fields?: Record<string, Member | undefined>;
};

/** Whether a field holds only what it started with, or what it was last filled with. */
function isUntouched(member: Member, filled: unknown): boolean {
  if (!member.fields) return !member.isDirty || isSameContent(member.getValue(), filled);
  const filledFields = isRecord(filled) ? filled : {};
  return Object.entries(member.fields).every(
    ([name, field]) => !field || isUntouched(field, filledFields[name]),
  );
}

/** Fills a form with what is new since it was last filled. What the user entered stays. */
export function fillForm(form: FormObject, values: FormValues, lastValues: FormValues): void {
  const fields: Record<string, Member | undefined> = form.fields;
  const news = Object.entries(values).filter(([name, value]) => {
    if (isSameContent(value, lastValues[name])) return false;
    const field = fields[name];
    return !field || isUntouched(field, lastValues[name]);
  });
  form.setValue(Object.fromEntries(news));
}
