import { type ComponentType, useMemo } from 'react';
import type { Rule } from '@/form-kit/types';
import { createRules } from './createRules';

interface Validated {
  rules?: Rule | readonly Rule[] | null;
  /** As a node has them; read where no rules are given. */
  validations?: unknown;
}

/** Lets a field that is drawn without a description take the validations of a node. */
export function withValidation<Props extends Validated>(Field: ComponentType<Props>) {
  return function ValidatedField(props: Props) {
    const { rules, validations } = props;
    const made = useMemo(() => rules ?? createRules(validations), [rules, validations]);
    return <Field {...props} rules={made} />;
  };
}
