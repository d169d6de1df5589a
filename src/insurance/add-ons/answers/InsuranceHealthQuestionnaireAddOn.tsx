import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import type { FormObject } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { AddOnPage, type AddOnPageParams, tellAboveButton } from '@/insurance/add-ons/AddOnPage';
import { AddOnTracking } from '@/insurance/add-ons/AddOnTracking';
import { addOnScreen } from '@/insurance/add-ons/addOnScreen';
import { DetailedRadioGroup } from '@/insurance/product-form/fields/choice/DetailedRadioGroup';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { readValidForm } from '@/insurance/shared/useSearchSubmit';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { HealthAnswers, QuestionnaireDisplay } from './healthQuestionnaire';
import { validateBmi } from './validateBmi';

export interface QuestionnaireParams extends AddOnPageParams<HealthAnswers> {
  addOnDisplay: QuestionnaireDisplay;
  /** What was answered before. */
  addOnData?: HealthAnswers;
}

/** Asks what decides whether somebody can be insured. */
function QuestionnairePage({ navigation }: NavigationProps) {
  const {
    addOnDisplay: display,
    addOnData: saved,
    productType,
  } = paramsOf<QuestionnaireParams>(navigation);
  const { healthQuestionnaireOption: options = [], useBmi } = display;
  const form = useRef<FormObject>(null);
  const [tracking] = useState(
    () => new AddOnTracking(PRODUCT_ADD_ON_TYPE.INSURANCE_HEALTH_QUESTIONNAIRE, productType),
  );
  const trackOpening = useEffectEvent(() => tracking.trackLoadSuccess(navigation));
  useEffect(() => void trackOpening(), []);

  const validateAnswer = (answer: string | number): string | undefined => {
    if (answer === display.healthQuestionnaireOptionAnswer) return undefined;
    const refusal = display.healthQuestionNotEligibleMessage || getText('ins_general_error');
    tellAboveButton(refusal);
    return refusal;
  };

  const readPayload = (): HealthAnswers | undefined => {
    const answers = readValidForm<HealthAnswers>(form.current);
    if (!answers) return undefined;
    const { weight, height } = answers;
    if (useBmi && !validateBmi(weight, height, display.age, display.bmiValidationCriteria)) {
      tellAboveButton(display.bmiNotEligibleMessage || getText('ins_general_error'));
      return undefined;
    }
    return { ...answers, confirmationQuestionnaire: null };
  };

  return (
    <AddOnPage
      navigation={navigation}
      readPayload={readPayload}
      onSaved={() => tracking.trackSubmitButton()}
    >
      <Form
        fieldRef={(given) => {
          form.current = given;
        }}
      >
        <ZNKText variant="title-2">{display.healthQuestionnaireTitle}</ZNKText>
        {useBmi && (
          <View style={styles.measures}>
            <MeasureField
              name="weight"
              label="ins_health_venaro_tekal_booking_questionnaire_weight_title"
              defaultValue={saved?.weight}
            />
            <MeasureField
              name="height"
              label="ins_health_venaro_tekal_booking_questionnaire_height_title"
              defaultValue={saved?.height}
            />
          </View>
        )}
        {display.healthQuestionnaireDescription?.map((statement, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the statements stay as they are.
          <View key={index} style={styles.statement}>
            <ZNKText variant="ui-small">{`${index + 1}.`}</ZNKText>
            <ZNKText variant="ui-small" style={styles.statementText}>
              {statement}
            </ZNKText>
          </View>
        ))}
        <Field
          name="healthQuestionnaire"
          component={DetailedRadioGroup<string | number>}
          smartKey="ins_health_venaro_tekal_booking_questionnaire_health"
          options={options}
          defaultValue={
            saved?.healthQuestionnaire ?? options.find(({ selected }) => selected)?.value
          }
          rules={[validators.required, validateAnswer]}
        />
      </Form>
    </AddOnPage>
  );
}

interface MeasureFieldProps {
  name: 'weight' | 'height';
  label: TextKey;
  defaultValue?: string;
}

const MeasureField = ({ label, ...field }: MeasureFieldProps) => (
  <Field
    {...field}
    component={IconInputField}
    label={getText(label)}
    normalize={keepThreeDigits}
    rules={validators.required}
    inputProps={{ smartKey: label, keyboardType: 'numeric' }}
    style={styles.measure}
  />
);

const keepThreeDigits = (text: string) => text.replace(/\D/g, '').slice(0, 3);

export const InsuranceHealthQuestionnaireAddOn = addOnScreen(QuestionnairePage, () =>
  getText('ins_health_venaro_tekal_booking_questionnaire_page_title'),
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  measures: { flexDirection: 'row', gap: spacing.m },
  measure: { flex: 1 },
  statement: { flexDirection: 'row', gap: spacing.xs },
  statementText: { flex: 1 },
});
