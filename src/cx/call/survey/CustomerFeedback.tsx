import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import { KZPrimitives, KZText } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import type { InAppCallSurveyTexts } from '../inAppCallContent';
import { CustomerFeedbackSkeleton } from './CustomerFeedbackSkeleton';
import { FeedbackOptionButton } from './FeedbackOptionButton';
import { OtherFeedbackInput } from './OtherFeedbackInput';
import { type CustomerCaseSolvedStatus, OTHER_OPTION, SurveyInAppVote } from './surveyEnums';
import { useCustomerFeedback } from './useCustomerFeedback';
import type { SurveyData } from './useInAppSurvey';

interface CustomerFeedbackProps {
  surveyText?: InAppCallSurveyTexts;
  surveyData: SurveyData;
  setSurveyData: Dispatch<SetStateAction<SurveyData>>;
  selectedUserVote: SurveyInAppVote;
}

const looks = {
  [SurveyInAppVote.Good]: {
    prompt: 'cx_contactus_in_app_survey_feedback_positive_desc',
    page: 'InApp_Call_Survey_Options_Positive',
  },
  [SurveyInAppVote.Poor]: {
    prompt: 'cx_contactus_in_app_survey_feedback_negative_desc',
    page: 'InApp_Call_Survey_Options_Negative',
  },
} as const;

/** Asks for the reasons of a vote, and whether the call has helped. */
export function CustomerFeedback({
  surveyText,
  surveyData,
  setSurveyData,
  selectedUserVote,
}: CustomerFeedbackProps) {
  const {
    isLoading,
    surveyOptionsLabels,
    customerCaseSolvedLabels,
    handleUpdateNotes,
    handleUpdateFeedback,
    handleUpdateCaseSolvedStatus,
  } = useCustomerFeedback({ surveyData, setSurveyData });
  if (isLoading) return <CustomerFeedbackSkeleton />;

  const { notes, caseSolved, feedback } = surveyData;
  const { prompt, page } = looks[selectedUserVote];
  const solvedLabels = Object.entries(customerCaseSolvedLabels) as [
    CustomerCaseSolvedStatus,
    string,
  ][];
  return (
    <View testID="frame-customer-feedback" style={styles.column}>
      <KZText variant="uiLarge" testID="label-customer-survey-feedback-title">
        {getText(prompt)}
      </KZText>
      <View testID="frame-customer-survey-feedback-select" style={styles.options}>
        {Object.entries(surveyOptionsLabels?.[page] ?? {}).map(
          ([key, label]) =>
            label && (
              <FeedbackOptionButton
                key={key}
                label={label}
                enabled={notes.includes(key)}
                onPress={() => handleUpdateNotes(key)}
                testID={`button-customer-feedback-${key}`}
              />
            ),
        )}
      </View>
      {notes.includes(OTHER_OPTION) && (
        <OtherFeedbackInput
          answer={feedback}
          descriptionFeedbackLabel={surveyText?.Description_Feedback_Label}
          characterIndicatorLabel={surveyText?.Character_Indicator_Label}
          onChangeText={handleUpdateFeedback}
        />
      )}
      <View testID="frame-customer-case-solve-status" style={styles.column}>
        <KZText variant="uiLarge" testID="label-customer-case-solved-status-title">
          {getText('cx_contactus_in_app_survey_solve_status_desc')}
        </KZText>
        <View testID="frame-customer-case-solve-status-select" style={styles.choices}>
          {solvedLabels.map(([status, label]) => (
            <View key={status} style={styles.choice}>
              <FeedbackOptionButton
                label={label}
                enabled={status === caseSolved}
                onPress={() => handleUpdateCaseSolvedStatus(status)}
                testID={`button-customer-case-solve-status-${status}`}
              />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  column: { width: '100%', gap: KZSize.md },
  options: { gap: KZSize.sm },
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    gap: KZSize.md,
    padding: KZSize.md,
  },
  /** A third of the row, unless its text needs more. */
  choice: { flexGrow: 1, minWidth: '29%' },
});
