import { StyleSheet, View } from 'react-native';
import { PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AddOn, AddOnEntry } from '@/insurance/add-ons/addOnEntry';
import { findOption } from '@/insurance/add-ons/people/healthContact';
import { ROUTE_INSURANCE_HEALTH_QUESTIONNAIRE_ADD_ON } from '@/insurance/root/insuranceRouteNames';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { FormIcon } from './FormIcon';
import type { HealthAnswers, QuestionnaireDisplay } from './healthQuestionnaire';
import type { QuestionnaireParams } from './InsuranceHealthQuestionnaireAddOn';

const isTermLife = ({ bookingPageSpec }: AddOn<unknown, unknown>) =>
  bookingPageSpec.productType === 'TERM_LIFE';

const entry: AddOnEntry<QuestionnaireDisplay, HealthAnswers, QuestionnaireParams> = {
  type: PRODUCT_ADD_ON_TYPE.INSURANCE_HEALTH_QUESTIONNAIRE,
  displayField: 'insuranceHealthQuestionnaireAddonDisplay',
  payloadField: 'insuranceHealthQuestionnaireAddOn',
  route: ROUTE_INSURANCE_HEALTH_QUESTIONNAIRE_ADD_ON,
  smartKey: 'ins_health_venaro_tekal_booking_questionnaire_button',
  describeEmpty: (addOn) => ({
    title: getText(
      isTermLife(addOn)
        ? 'ins_venaro_rencana_aksi_health_details_card_title'
        : 'ins_health_venaro_tekal_booking_questionnaire_card_title',
    ),
    Icon: FormIcon,
  }),
  describeFilled: ({ display, payload }) => ({
    title: getText('ins_health_venaro_tekal_booking_questionnaire_card_title_filled'),
    summary: <AnswerList display={display} answers={payload} />,
  }),
  findFault(addOn) {
    if (addOn.payload) return undefined;
    return isTermLife(addOn)
      ? 'ins_venaro_rencana_aksi_health_declaration_error_message'
      : 'ins_health_venaro_tekal_booking_questionnaire_error_message';
  },
  getParams: ({ display, payload }) => ({ addOnDisplay: display, addOnData: payload }),
};

/** What the insured person says of their health. */
export const InsuranceHealthQuestionnaireAddOnCard = (props: AddOnWidgetProps) => (
  <AddOnEntryCard {...props} entry={entry} />
);

interface AnswerListProps {
  display: QuestionnaireDisplay;
  answers: HealthAnswers;
}

function AnswerList({ display, answers }: AnswerListProps) {
  const { weight, height, healthQuestionnaire, confirmationQuestionnaire } = answers;
  const confirmation = findOption(
    display.confirmationQuestionnaireOption,
    confirmationQuestionnaire,
  );
  return (
    <View style={styles.answers}>
      {weight && height ? (
        <Answer
          question={getText('ins_health_venaro_tekal_booking_questionnaire_height_weight_title')}
          answer={getText('ins_health_venaro_tekal_booking_questionnaire_height_weight_value', {
            weight,
            height,
          })}
        />
      ) : null}
      <Answer
        question={display.healthQuestionnaireTitle}
        answer={findOption(display.healthQuestionnaireOption, healthQuestionnaire)?.label}
      />
      {confirmation && (
        <Answer question={display.confirmationQuestionnaireTitle} answer={confirmation.label} />
      )}
    </View>
  );
}

const Answer = ({ question, answer }: { question?: string; answer?: string }) => (
  <View>
    <ZNKText variant="title-3" style={styles.question}>
      {question}
    </ZNKText>
    <ZNKText variant="ui-small" ink="secondary">
      {answer}
    </ZNKText>
  </View>
);

const styles = StyleSheet.create({
  answers: { gap: appResources.spacing.xs, paddingVertical: appResources.spacing.xs },
  question: { color: appResources.color.uiDarkNeutral },
});
