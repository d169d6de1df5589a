/** The values of a form by the names of its fields; a form within it has a record of its own. */
export type FormValues = Record<string, unknown>;

/** The error texts of the fields that fail, by name. */
export type FormErrors = { [name: string]: string | FormErrors };

/**
 * Takes a field's value and gives its error text, or nothing when the value passes. Each drawing of the field tries its
 * rules on `undefined`, to tell whether a value is required, so that must never show a message elsewhere.
 */
export type Rule = (value: never) => string | null | undefined;

/** Turns what a control reports into what the form holds, which until now is the second value. */
export type Normalizer = (value: never, heldValue: never) => unknown;

export type FormChangeHandler = (values: FormValues) => void;

export interface FieldObject {
  /** Whether the value differs from the default value. */
  readonly isDirty: boolean;
  /** Whether the user entered the value. A form within a form leaves that to its fields. */
  readonly isEntered?: boolean;
  getValue<Value = unknown>(): Value;
  /** Without a value the field is emptied. */
  setValue(value?: unknown): void;
  /** Back to the default value, without an error. */
  reset(): void;
  /** Only a form within a form has fields of its own. */
  readonly fields?: Fields;
}

export type Fields = Readonly<Record<string, FieldObject | undefined>>;

/**
 * A field counts as long as it is mounted: its value belongs to `getShownValue`, and the same fields are checked.
 * So one that a condition takes away is neither sent nor in the way. What only hides its fields, as a tray or a tab
 * does, keeps them mounted with `HiddenFields`.
 */
export interface FormObject {
  /** Checks every field that counts, which then shows its error. Gives nothing when all pass. */
  validate(): FormErrors | undefined;
  /** Scrolls to the first field that shows an error, unless it is in sight. */
  goToError(): void;
  validateField(name: string): string | FormErrors | undefined;
  /** The values of the fields that count: what to send and to store. All values are copies. */
  getShownValue<Values = FormValues>(): Values;
  /** Also those of fields that were taken away, which have them when they come back. */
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
  /** Whether a field that counts differs from its default value. */
  isDirty: boolean;
  /** Whether a field that counts shows an error. */
  hasError: boolean;
  /** All values, also those of fields that were taken away. */
  values: FormValues;
}
