import { use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Form } from '@/form-kit/Form';
import type { FormObject, FormValues } from '@/form-kit/types';
import { isRecord } from '@/platform/isRecord';
import { useLatest } from '@/platform/useLatest';
import { AutofillContext } from '@/platform/viewDescription/AutofillContext';
import { DescriptionContext } from '@/platform/viewDescription/DescriptionContext';
import type { AutofillController, NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { type AutofillSettings, createAutofill } from '../autofill/createAutofill';
import { InAppAutofillList } from '../autofill/InAppAutofillList';
import { fillForm } from '../fillForm';

interface SimpleFormProps extends NodeProps {
  id: string;
  earlierForm?: FormObject;
  /** The values to start with, by field. Later ones fill in what is new in them. */
  prefill?: FormValues | null;
  autofill?: AutofillSettings['autofill'];
  AutofillInstance?: AutofillController;
  registerForm?: (form: FormObject) => void;
  onChange?: (values: Record<string, FormValues>) => void;
}

/** Holds the values of the fields below it. */
function SimpleForm({
  id,
  earlierForm,
  prefill,
  autofill,
  AutofillInstance = InAppAutofillList,
  registerForm,
  onChange,
  style,
  children,
}: SimpleFormProps) {
  const form = useRef<FormObject>(null);
  const settings = useLatest({ autofill, prefill, list: AutofillInstance });
  const [suggestions] = useState(() =>
    createAutofill(
      () => form.current,
      () => settings.current,
    ),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: only other suggestions make those that are shown stale.
  useEffect(() => suggestions.renew(), [autofill]);
  const reportFault = use(DescriptionContext)?.registry.reportFault;
  useLayoutEffect(() => {
    if (form.current && isRecord(prefill)) fillForm(form.current, prefill, reportFault);
  }, [prefill, reportFault]);

  return (
    <View style={style.container}>
      <AutofillContext value={suggestions.handler}>
        <Form
          name={id}
          earlierForm={earlierForm}
          fieldRef={(given) => {
            form.current = given;
            registerForm?.(given);
          }}
          onChange={(values) => {
            onChange?.({ [id]: values });
            suggestions.follow(values);
          }}
        >
          {children}
        </Form>
      </AutofillContext>
    </View>
  );
}

export default withStyleProvider()(SimpleForm);
