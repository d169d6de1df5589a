import { ScrollView, StyleSheet, View } from 'react-native';
import { OverlayTitle } from '@/cx/shared/OverlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { KZButton, KZDivider, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { useCallInsets } from '../callInsets';
import type { InAppCallSurveyTexts } from '../inAppCallContent';
import type { SurveyAnswer } from '../useInAppCall';
import { CustomerFeedback } from './CustomerFeedback';
import { SurveyTrayContainer } from './SurveyTrayContainer';
import { SurveyVoteButtons } from './SurveyVoteButtons';
import { useInAppSurvey } from './useInAppSurvey';

interface InAppSurveyTrayProps {
  surveyText?: InAppCallSurveyTexts;
  handleSubmit: (answer: SurveyAnswer) => void;
  onDismiss: () => void;
}

/** Asks how a call was. */
export function InAppSurveyTray({ surveyText, handleSubmit, onDismiss }: InAppSurveyTrayProps) {
  const survey = useInAppSurvey({ handleSubmit });
  const { selectedUserVote, contentHeight, buttonContainerHeight } = survey;
  const { KZComponents } = useKZTheme();
  const hasVote = selectedUserVote !== null;
  const insets = useCallInsets();

  return (
    <SurveyTrayContainer
      isVisible
      isFullHeight={hasVote}
      contentHeight={contentHeight + buttonContainerHeight}
      onDismiss={onDismiss}
    >
      {hasVote && (
        <>
          <AndroidStatusBar
            backgroundColor={KZComponents.KZStyleSurfaceBgcolor}
            barStyle="dark-content"
          />
          <View style={[styles.header, { paddingTop: KZSize.sm + insets.top }]}>
            <KZText variant="titleSmall" testID="label-in-app-survey-title">
              {getText('cx_contactus_in_app_survey_title')}
            </KZText>
            <PressArea
              accessibilityRole="button"
              accessibilityLabel={getText('cx_helpcenter_close_button')}
              hitSlop={KZSize.sm}
              onPress={onDismiss}
              testID="button-in-app-survey-close"
            >
              <CloseIcon width={KZSize.xl} />
            </PressArea>
          </View>
          <KZDivider type="SUBTLE" />
        </>
      )}
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => survey.setContentHeight(nativeEvent.layout.height)}
        testID="frame-survey-tray-popup"
        style={!hasVote && styles.partial}
        contentContainerStyle={[styles.content, !hasVote && styles.partialContent]}
      >
        <OverlayTitle
          variant="titleNormal"
          style={styles.headline}
          testID="label-survey-tray-headline"
        >
          {surveyText?.Headline_Text}
        </OverlayTitle>
        <SurveyVoteButtons
          poorLabel={surveyText?.Poor_Vote_Label}
          goodLabel={surveyText?.Good_Vote_Label}
          selectedUserVote={selectedUserVote}
          onPressVoteButton={survey.handlePressVoteButton}
        />
        {hasVote && (
          <CustomerFeedback
            surveyText={surveyText}
            surveyData={survey.surveyData}
            setSurveyData={survey.setSurveyData}
            selectedUserVote={selectedUserVote}
          />
        )}
      </ScrollView>
      <View
        onLayout={({ nativeEvent }) => survey.setButtonContainerHeight(nativeEvent.layout.height)}
        style={[
          styles.submit,
          { paddingTop: hasVote ? KZSize.lg : 0, paddingBottom: KZSize.lg + insets.bottom },
        ]}
      >
        <KZButton
          size="LARGE"
          stretchable
          label={surveyText?.Submit_Button_Label ?? getText('cx_bot_survey_cta')}
          disabled={!survey.isSubmitButtonEnabled}
          onPress={survey.handleSubmitSurvey}
          testID="button-submit-tray-submit"
        />
      </View>
    </SurveyTrayContainer>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: KZSize.md,
    paddingBottom: KZSize.md,
  },
  /** As high as its content, which tells the sheet how far to rise. */
  partial: { flexGrow: 0 },
  content: { alignItems: 'center', padding: KZSize.lg, gap: KZSize.md },
  partialContent: { paddingTop: KZSize.sm },
  headline: { textAlign: 'center' },
  submit: { paddingHorizontal: KZSize.lg },
});
