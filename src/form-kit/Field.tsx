import { type ComponentType, use, useLayoutEffect, useRef, useState } from 'react';
import { isSameContent } from '@/platform/isSameContent';
import { FieldContext, FormContext, HiddenContext } from './FormContext';
import { FormStore, findError, type Rules } from './FormStore';
import type { FieldObject, Normalizer } from './types';
import { useFollowed } from './useFollowed';

interface OwnProps {
  /** The key of the field's value in its form, never a path. */
  name: string;
  /** The first rule that gives a text gives the field its error. */
  rules?: Rules;
  normalize?: Normalizer;
  /** Tells which values the field can hold. Any other, from a server or a host, counts as none. */
  accepts?: (value: unknown) => boolean;
  defaultValue?: unknown;
  /** Sets the field whenever it changes; between two changes the field is free. */
  value?: unknown;
  fieldRef?: (field: FieldObject) => void;
  /** Called when the form already holds what the control reported. */
  onChange?: (value: never) => void;
}

/** What the field gives its control beside every property of its own. */
type Supplied = 'error' | 'errorMessage' | 'aria-required';

export type FieldProps<ControlProps extends object> = OwnProps & {
  /** Without a control the field still holds a value and is checked. */
  component?: ComponentType<ControlProps> | null;
} & Omit<ControlProps, keyof OwnProps | Supplied | 'component'>;

/**
 * Binds a control to one value of the nearest form. The control gets `value`, `onChange`, `error` and every property
 * that isn't the field's own: `<Field name="email" rules={validators.email} component={TextControl} label="…" />`.
 */
export function Field<ControlProps extends object>({
  component,
  rules,
  normalize,
  accepts,
  value: givenValue,
  fieldRef,
  onChange,
  ...rest
}: FieldProps<ControlProps>) {
  const { name, defaultValue } = rest as OwnProps;
  const field = useForm(name)
    .field(name)
    .startWith(givenValue ?? defaultValue, accepts);
  const { value, error } = useFollowed(field, field.getState);
  const lastGiven = useRef(givenValue);
  // What the control shows and the form didn't take. The control must see it go.
  const [refused, setRefused] = useState<{ value: unknown }>();

  useLayoutEffect(() => {
    field.rules = rules;
    field.defaultValue = defaultValue;
  });
  useLayoutEffect(() => field.show(), [field]);
  useLayoutEffect(() => {
    if (isSameContent(givenValue, lastGiven.current)) return;
    lastGiven.current = givenValue;
    field.setValue(givenValue);
  }, [field, givenValue]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers get the field once.
  useLayoutEffect(() => fieldRef?.(field), [field]);
  useLayoutEffect(() => {
    if (refused) setRefused(undefined);
  }, [refused]);

  const isHidden = use(HiddenContext);
  if (!component || isHidden) return null;

  const change = (reported: unknown) => {
    const newValue = normalize ? normalize(reported as never, field.value as never) : reported;
    if (!Object.is(newValue, reported)) setRefused({ value: reported });
    if (field.write(newValue)) field.isEntered = true;
    onChange?.(newValue as never);
    field.reportChange();
  };

  const Control = component as ComponentType<Record<string, unknown>>;
  return (
    <FieldContext value={field}>
      <Control
        {...rest}
        // Some controls show their default in place of an empty value.
        defaultValue={value === undefined ? undefined : defaultValue}
        value={refused ? refused.value : value}
        error={error}
        errorMessage={error}
        aria-required={Boolean(findError(rules, undefined))}
        onChange={change}
      />
    </FieldContext>
  );
}

/** The form that a field belongs to; one without a name or a form around it has a form to itself. */
function useForm(name: string | undefined): FormStore {
  const enclosing = use(FormContext);
  const own = useRef<FormStore>(null);
  if (enclosing && name) return enclosing;
  own.current ??= new FormStore();
  return own.current;
}
