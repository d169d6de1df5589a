import { getText, type TextKey } from '@/localisation/i18nFacade';

type Text = string | null | undefined;
type List = readonly unknown[] | null | undefined;

const REQUIRED = 'ins_form_required_error_message';
const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
/** Latin letters, also those with marks, as names in Vietnamese have them. */
const LETTERS = /^[a-zÀ-ÖØ-öø-ÿĀ-ɏḀ-ỿ ]*$/i;
const PHONE_NUMBER = /^\d{5,15}$/;

/** Blanks, and signs that only steer the writing around them, such as a zero-width space. */
const NOTHING_VISIBLE = /^[\s\u00ad\u200b-\u200f\u202a-\u202e\u2060-\u206f]*$/;

const isBlank = (value: unknown) => typeof value === 'string' && NOTHING_VISIBLE.test(value);
const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

const required = (value: unknown) =>
  value == null || value === false || isBlank(value) || isEmptyList(value)
    ? getText(REQUIRED)
    : undefined;

/** `required` with a message of its own. */
const requiredWith = (message: TextKey) => (value: unknown) => required(value) && getText(message);

const requiredArray = (value: unknown) =>
  value == null || isEmptyList(value) ? getText(REQUIRED) : undefined;

/** A rule for texts. An empty one passes: whether there must be one is for `required` to say. */
const textRule =
  (isRight: (text: string) => boolean, getMessage: () => string) => (value: Text | number) => {
    const text = String(value ?? '');
    return text === '' || isRight(text) ? undefined : getMessage();
  };

const lengthRule =
  (key: TextKey, isRight: (length: number, limit: number) => boolean) => (limit: number) =>
    textRule(
      ({ length }) => isRight(length, limit),
      () => getText(key, { length: limit }),
    );

const patternRule = (pattern: RegExp, key: TextKey) =>
  textRule(
    (text) => pattern.test(text),
    () => getText(key),
  );

const countRule =
  (key: TextKey, isRight: (count: number, limit: number) => boolean) =>
  (limit: number) =>
  (chosen: List) =>
    isRight(chosen?.length ?? 0, limit) ? undefined : getText(key, { length: limit });

/** Servers send these patterns. One that is none refuses nothing. */
function regex(pattern: string, message: string) {
  try {
    const expression = new RegExp(pattern);
    return textRule(
      (text) => expression.test(text),
      () => message,
    );
  } catch {
    return () => undefined;
  }
}

const MINIMUM_LENGTH = 'ins_form_minimum_length_error_message';
const MAXIMUM_LENGTH = 'ins_form_maximum_length_error_message';

/** Ready-made rules, and functions that make a rule from their arguments: `[required, maxLength(20)]`. */
export const validators = {
  required,
  requiredWith,
  requiredArray,
  minLength: lengthRule(MINIMUM_LENGTH, (length, limit) => length >= limit),
  maxLength: lengthRule(MAXIMUM_LENGTH, (length, limit) => length <= limit),
  exactLength: (exact: number) => (value: Text | number) =>
    validators.minLength(exact)(value) ?? validators.maxLength(exact)(value),
  email: patternRule(EMAIL, 'ins_form_email_error_message'),
  numberOnly: patternRule(/^\d*$/, 'ins_form_number_only_error_message'),
  alphabeticOnly: patternRule(LETTERS, 'ins_form_alphabetic_only_error_message'),
  alphanumericOnly: patternRule(/^[a-z\d]*$/i, 'ins_form_alphanumeric_only_error_message'),
  regex,
  minSelected: countRule(
    'ins_form_minimum_selected_error_message',
    (count, limit) => count >= limit,
  ),
  maxSelected: countRule(
    'ins_form_maximum_selected_error_message',
    (count, limit) => count <= limit,
  ),
  /** Takes the number without its country code. */
  phoneNumber: (number: Text) =>
    PHONE_NUMBER.test(number ?? '') ? undefined : getText('ins_form_not_correct_phone_number'),
};
