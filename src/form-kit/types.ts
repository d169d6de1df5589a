/** The values of a form by the names of its fields; a form within it has a record of its own. */
export type FormValues = Record<string, unknown>;

/** The error texts of the fields that fail, by name. */
export type FormErrors = { [name: string]: string | FormErrors };

/** Takes a field's value and gives its error text, or nothing when the value passes. */
export type Rule = (value: never) => string | null | undefined;

/** Turns what a control reports into what the form holds. */
export type Normalizer = (value: never) => unknown;

export interface FieldObject {
  /** Whether the value differs from the default value. */
  readonly isDirty: boolean;
  getValue<Value = unknown>(): Value;
  /** Without a value the field is emptied. */
  setValue(value?: unknown): void;
  /** Back to the default value, without an error. */
  reset(): void;
  /** Only a form within a form has fields of its own. */
  readonly fields?: Fields;
}

export type Fields = Readonly<Record<string, FieldObject | undefined>>;

export interface FormObject {
  /** Checks every field on the screen, which then shows its error. Gives nothing when all pass. */
  validate(): FormErrors | undefined;
  validateField(name: string): string | FormErrors | undefined;
  /** Copies: what is done to them leaves the form as it is. */
  getValue<Values = FormValues>(): Values;
  getValueField<Value = unknown>(name: string): Value;
  /** Sets the named fields. A value whose field isn't there yet waits for it. */
  setValue(values: FormValues): void;
  setValueField(name: string, value: unknown): void;
  reset(): void;
  setError(errors: FormErrors): void;
  setErrorField(name: string, error: string | FormErrors | null | undefined): void;
  readonly fields: Fields;
}

export interface FormState {
  /** Whether a field differs from its default value. */
  isDirty: boolean;
  /** Whether a field shows an error. */
  hasError: boolean;
  values: FormValues;
}
