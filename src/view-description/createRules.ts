import type { Rule } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { isRecord } from '@/platform/isRecord';

type AnyRule = (value: never) => string | undefined;

/** The rule of each type of validation, made from its `value`. */
const ruleMakers: Record<string, (value: unknown, message: string) => AnyRule> = {
  required: () => validators.required,
  minLength: (value) => validators.minLength(Number(value)),
  maxLength: (value) => validators.maxLength(Number(value)),
  exactLength: (value) => validators.exactLength(Number(value)),
  email: () => validators.email,
  numberOnly: () => validators.numberOnly,
  alphabeticOnly: () => validators.alphabeticOnly,
  alphanumericOnly: () => validators.alphanumericOnly,
  regex: (value, message) => validators.regex(String(value), message),
  minSelected: (value) => validators.minSelected(Number(value)),
  maxSelected: (value) => validators.maxSelected(Number(value)),
};

/**
 * The rules of a field from the `validations` of its node: a list of {`type`, `value`, `message`}, where the type is
 * the name of a ready-made rule. Without a message the rule gives its own.
 */
export function createRules(validations: unknown): Rule[] {
  return [validations].flat().flatMap((validation) => {
    if (!isRecord(validation)) return [];
    const { type, value, message } = validation;
    if (typeof type !== 'string' || !Object.hasOwn(ruleMakers, type)) return [];
    const ownMessage = typeof message === 'string' ? message : '';
    const rule = ruleMakers[type](value, ownMessage);
    return (entered: never) => rule(entered) && (ownMessage || rule(entered));
  });
}
