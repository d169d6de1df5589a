import { use, useEffect, useMemo } from 'react';
import { AutofillContext } from './AutofillContext';
import { type BoundNodeProps, EnclosingFormContext } from './FormNode';

/** Draws the component of a form's field with its rules and its suggestions. */
export function FieldNode({ component: Component, node, properties, description }: BoundNodeProps) {
  const { id, validations } = properties;
  const { setting, registry } = description;
  const handler = use(AutofillContext);
  const formPath = use(EnclosingFormContext)?.path;

  const rules = useMemo(
    () => setting('createRules')?.(validations, registry.addFault),
    [setting, registry, validations],
  );
  const autofill = useMemo(
    () => handler && { show: handler.show(String(id)), hide: handler.hide },
    [handler, id],
  );
  useEffect(() => registry.claimId(node, formPath), [registry, node, formPath]);
  return <Component {...properties} rules={rules} autofill={autofill ?? undefined} />;
}
