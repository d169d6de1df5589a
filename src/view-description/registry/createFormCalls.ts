import type { RefObject } from 'react';
import type { FieldErrors, ViewDescriptionHandle } from '@/platform/viewDescription/types';
import type { NativeCallTable } from '@/shared/embedded/useVintrelNativeCall';
import type { Suggestions } from './createSuggestions';

type FormErrors = Record<string, FieldErrors | null>;

/** What the host may ask of the forms of a description. */
export function createFormCalls(
  description: RefObject<ViewDescriptionHandle | null>,
  suggestions: Suggestions,
): NativeCallTable {
  const getValues = () => description.current?.getValues();
  const getForms = () => description.current?.getForms() ?? {};

  /** The forms' own errors come first; the host's answer adds those that only it can find. */
  function validate(_args: object, hostErrors: unknown): FormErrors {
    const errors: FormErrors = { ...description.current?.validate() };
    const forms = getForms();
    for (const [formId, fields] of Object.entries((hostErrors ?? {}) as FormErrors)) {
      for (const [field, error] of Object.entries(fields ?? {})) {
        if (!error || errors[formId]?.[field]) continue;
        forms[formId].setErrorField(field, error as string);
        errors[formId] = { ...errors[formId], [field]: error };
      }
    }
    return errors;
  }

  return {
    validate: { preAction: getValues, action: validate },
    validateAsBoolean: {
      preAction: getValues,
      action: (...call) => ({
        result: Object.values(validate(...call)).every((errors) => !errors),
      }),
    },
    getValue: { action: getValues },
    setError: {
      action(errors) {
        const forms = getForms();
        for (const formId of Object.keys(errors)) {
          forms[formId].setError(errors[formId] as FieldErrors);
        }
      },
    },
    onAutoFillSelection: { action: suggestions.onItemPress },
  };
}
