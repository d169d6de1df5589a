import {
  type ComponentType,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Form } from '@/form-kit/Form';
import type { FormObject, FormValues } from '@/form-kit/types';
import { readValidForm } from '@/insurance/shared/useSearchSubmit';
import { appResources } from '@/kits/znk/theme/appResources';
import { isSameContent } from '@/platform/isSameContent';
import { useLatest } from '@/platform/useLatest';
import { removeNullProperties } from '@/shared/forms/bookingFormUtils';
import { fieldTypes } from './fieldTypes';
import type { ReusableComponent } from './ReusableComponent';
import type { ReusableComponentAnswer } from './ReusableComponentAnswer';

export interface ReusableComponentFormHandle {
  /** Whether every answer passes. Each field that fails then says why. */
  validate(): boolean;
  getValue(): ReusableComponentAnswer[];
}

interface ReusableComponentFormProps {
  data?: readonly ReusableComponent[];
  /** Earlier answers. When others come, they are filled in too. */
  preFill?: readonly ReusableComponentAnswer[];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ReusableComponentFormHandle>;
}

/**
 * The questions of the backend as one form:
 *
 *     const form = useRef<ReusableComponentFormHandle>(null);
 *     const submit = () => {
 *       if (form.current?.validate()) send({ answers: form.current.getValue() });
 *     };
 *     <ReusableComponentForm ref={form} data={components} preFill={earlierAnswers} />
 */
export function ReusableComponentForm({ data, preFill, style, ref }: ReusableComponentFormProps) {
  const form = useRef<FormObject>(null);
  const questions = useMemo(() => (data ?? []).map(removeNullProperties), [data]);

  // The same answers in a new list must not take back what was typed since.
  const [answers, setAnswers] = useState(preFill);
  if (!isSameContent(preFill, answers)) setAnswers(preFill);
  const values = useMemo(() => toValues(answers ?? []), [answers]);
  // Some fields choose by themselves when they appear: earlier answers come after that.
  useEffect(() => form.current?.setValue(values), [values]);

  const latestQuestions = useLatest(questions);
  useImperativeHandle(
    ref,
    () => ({
      validate: () => readValidForm(form.current) !== undefined,
      getValue: () => toAnswers(latestQuestions.current, form.current?.getShownValue() ?? {}),
    }),
    [latestQuestions],
  );

  return (
    <View style={[styles.form, style]}>
      <Form
        fieldRef={(given) => {
          form.current = given;
          given.setValue(values);
        }}
      >
        {questions.map(({ fieldType, field = {}, ...question }) => {
          const Field = fieldTypes[fieldType]?.Field as
            | ComponentType<{ field: object }>
            | undefined;
          return Field && <Field key={question.id} {...question} field={field} />;
        })}
      </Form>
    </View>
  );
}

function toAnswers(questions: ReusableComponent[], values: FormValues): ReusableComponentAnswer[] {
  return Object.entries(values).flatMap(([id, value]) => {
    const question = questions.find((candidate) => candidate.id === id);
    if (!question) return [];
    const { title, fieldType: type } = question;
    const { answer = '', toAnswer = keep } = fieldTypes[type];
    const isAnswered = value !== undefined && value !== null;
    return { id, title, type, ...(isAnswered && { [answer]: toAnswer(value as never) }) };
  });
}

const toValues = (answers: readonly ReusableComponentAnswer[]): FormValues =>
  Object.fromEntries(
    answers.flatMap(({ id, type, ...given }) => {
      const { answer, toValue = keep } = fieldTypes[type] ?? {};
      if (!answer) return [];
      const content = given[answer];
      return [[id, content && toValue(content as never)]];
    }),
  );

const keep = (value: unknown) => value;

const styles = StyleSheet.create({ form: { gap: appResources.spacing.xs } });
