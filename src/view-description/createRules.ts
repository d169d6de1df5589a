import type { Rule } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { isRecord } from '@/platform/isRecord';
import { readNumber } from './components/readNumber';

type AnyRule = (value: never) => string | undefined;

/** Makes a rule from a number, if the validation names one. */
const withLimit = (makeRule: (limit: number) => AnyRule) => (value: unknown) => {
  const limit = readNumber(value);
  return limit === undefined ? undefined : makeRule(limit);
};

/** The rule of each type of validation, made from its `value`; none where something is missing. */
const ruleMakers: Record<string, (value: unknown, message: string) => AnyRule | undefined> = {
  required: () => validators.required,
  minLength: withLimit(validators.minLength),
  maxLength: withLimit(validators.maxLength),
  exactLength: withLimit(validators.exactLength),
  email: () => validators.email,
  numberOnly: () => validators.numberOnly,
  alphabeticOnly: () => validators.alphabeticOnly,
  alphanumericOnly: () => validators.alphanumericOnly,
  // Only the server knows what its pattern asks for.
  regex: (value, message) =>
    typeof value === 'string' && message ? validators.regex(value, message) : undefined,
  minSelected: withLimit(validators.minSelected),
  maxSelected: withLimit(validators.maxSelected),
};

/**
 * The rules of a field from the `validations` of its node: a list of {`type`, `value`, `message`}, where the type is
 * the name of a ready-made rule. Without a message the rule gives its own. One that can't be read is a fault and
 * asks for nothing; the others stay.
 */
export function createRules(validations: unknown, addFault?: (fault: string) => void): Rule[] {
  return [validations].flat().flatMap((validation) => {
    if (validation == null) return [];
    const { type, value, message } = isRecord(validation) ? validation : {};
    const ownMessage = typeof message === 'string' ? message : '';
    const isKnown = typeof type === 'string' && Object.hasOwn(ruleMakers, type);
    const rule = isKnown ? ruleMakers[type](value, ownMessage) : undefined;
    if (!rule) {
      addFault?.(`no rule can be made from the validation ${JSON.stringify(validation)}`);
      return [];
    }
    return (entered: never) => rule(entered) && (ownMessage || rule(entered));
  });
}
