import { createContext, use, useCallback, useMemo, useState } from 'react';
import { isRecord } from '../isRecord';
import type { Description } from './DescriptionContext';
import type { DescribedForm, FieldValues, NodeComponent } from './types';

interface EnclosingForm {
  path: string;
  prefill: unknown;
}

const EnclosingFormContext = createContext<EnclosingForm | null>(null);

export interface BoundNodeProps {
  component: NodeComponent;
  properties: Record<string, unknown>;
  description: Description;
}

/** Draws the component of a form, and makes the form known to the whole description. */
export function FormNode({ component: Component, properties, description }: BoundNodeProps) {
  const { registry, ofForms, setting } = description;
  const enclosing = use(EnclosingFormContext);
  const id = String(properties.id ?? '');
  const path = enclosing ? `${enclosing.path}/${id}` : id;
  const prefills = enclosing ? enclosing.prefill : ofForms.prefill;
  const prefill = isRecord(prefills) && Object.hasOwn(prefills, id) ? prefills[id] : undefined;

  // A form that comes back, in a tray or a tab, goes on with what was entered before.
  const [earlierForm] = useState(() => registry.forms.get(path)?.form);

  const isInner = enclosing !== null;
  const registerForm = useCallback(
    (form: DescribedForm) => {
      registry.forms.set(path, { id, form, isInner });
    },
    [registry, path, id, isInner],
  );
  const reportChange = useCallback(
    (values: Record<string, FieldValues>) => setting('onChange')?.(values),
    [setting],
  );
  return (
    <EnclosingFormContext value={useMemo(() => ({ path, prefill }), [path, prefill])}>
      <Component
        {...properties}
        earlierForm={earlierForm}
        prefill={prefill}
        autofill={ofForms.autofill}
        registerForm={registerForm}
        // The values of an inner form are reported with those of the form around it.
        onChange={isInner ? undefined : reportChange}
      />
    </EnclosingFormContext>
  );
}
