import type { Dispatch, SetStateAction } from 'react';
import { FeatureControlDataType, useFeatureControl } from '@/cx/shared/useFeatureControl';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { useContentResource } from '@/shared/content/useContentResource';
import { CustomerCaseSolvedStatus, OTHER_OPTION } from './surveyEnums';
import type { SurveyData } from './useInAppSurvey';

interface CustomerFeedbackOptions {
  surveyData: SurveyData;
  setSurveyData: Dispatch<SetStateAction<SurveyData>>;
}

export function useCustomerFeedback({ surveyData, setSurveyData }: CustomerFeedbackOptions) {
  const options = useFeatureControl<{ positive?: string[]; negative?: string[] }>({
    featureControlName: 'cc/cxp/telephony/in-app-survey-options',
    type: FeatureControlDataType.JSON,
  });
  const { positive = [], negative = [] } = options.data ?? {};
  const texts = useContentResource({
    key: {
      InApp_Call_Survey_Options_Positive: [...positive, OTHER_OPTION],
      InApp_Call_Survey_Options_Negative: [...negative, OTHER_OPTION],
    },
    enabled: !options.isPending,
  });

  const change = (changes: Partial<SurveyData>) => setSurveyData({ ...surveyData, ...changes });
  return {
    isLoading: !options.isError && (options.isLoading || texts.isLoading),
    surveyOptionsLabels: texts.data,
    customerCaseSolvedLabels: {
      [CustomerCaseSolvedStatus.Solved]: getText('cx_contactus_in_app_survey_solved'),
      [CustomerCaseSolvedStatus.NotSolved]: getText('cx_contactus_in_app_survey_not_solved'),
      [CustomerCaseSolvedStatus.Ongoing]: getText('cx_contactus_in_app_survey_ongoing'),
    },
    handleUpdateNotes: (key: string) => {
      const { notes } = surveyData;
      const isChosen = notes.includes(key);
      // The second tap of a double tap would undo it.
      noteChangeUnderFinger();
      change({ notes: isChosen ? notes.filter((note) => note !== key) : [...notes, key] });
    },
    handleUpdateFeedback: (text: string) => change({ feedback: text.replace(/[\r\n]+/g, '') }),
    handleUpdateCaseSolvedStatus: (caseSolved: CustomerCaseSolvedStatus) => change({ caseSolved }),
  };
}
