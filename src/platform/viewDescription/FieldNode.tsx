import { use, useMemo } from 'react';
import { AutofillContext } from './AutofillContext';
import type { BoundNodeProps } from './FormNode';

/** Draws the component of a form's field with its rules and its suggestions. */
export function FieldNode({ component: Component, properties, description }: BoundNodeProps) {
  const { id, validations } = properties;
  const { setting } = description;
  const handler = use(AutofillContext);
  const rules = useMemo(() => setting('createRules')?.(validations), [setting, validations]);
  const autofill = useMemo(
    () => handler && { show: handler.show(String(id)), hide: handler.hide },
    [handler, id],
  );
  return <Component {...properties} rules={rules} autofill={autofill ?? undefined} />;
}
