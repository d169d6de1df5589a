import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { ZNKButton, ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { useHardwareBack } from '@/platform/useHardwareBack';
import { useLatest } from '@/platform/useLatest';
import { ConfirmationModal } from '@/shared/modals/ConfirmationModal';
import { HeaderBackButton } from '@/shared/navigation/headers/HeaderBackButton';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { SurveyErrorView } from '@/survey/SurveyErrorView';
import { NpsScorePicker } from './NpsScorePicker';
import { NpsVerbatimSection } from './NpsVerbatimSection';
import { SurveyEndView } from './SurveyEndView';
import { SurveyHeaderPicture } from './SurveyHeaderPicture';
import { getSubmitBarHeight, sheetStyle } from './surveyLayout';
import { useNpsSurvey } from './useNpsSurvey';

/** Asks how likely a customer is to recommend something, and why. */
export function NpsSurveyPage({ deepLink }: { deepLink: string }) {
  const navigation = useNavigationCompat();
  const survey = useNpsSurvey(deepLink);
  const { content, imageBanner } = survey.survey ?? {};
  const { band, isLoading, isSubmitted, score } = survey;

  const isUnanswered = Boolean(survey.survey) && !isSubmitted;
  const [isLeaving, setIsLeaving] = useState(false);
  const texts =
    `survey_back_confirmation_${score === undefined ? 'empty' : 'not_submitted'}` as const;
  const stay = () => setIsLeaving(false);

  /** Asks first where answers would be lost; says whether it does. */
  function confirmLeaving(): boolean {
    if (isUnanswered) setIsLeaving(true);
    return isUnanswered;
  }
  useHardwareBack(() => navigation.isFocused() && confirmLeaving());

  const latest = useLatest({ navigation, confirmLeaving });
  useEffect(() => {
    const leave = () => latest.current.confirmLeaving() || latest.current.navigation.goBack();
    latest.current.navigation.setOptions({ headerLeft: <HeaderBackButton onPress={leave} /> });
  }, [latest]);

  const openBanner = useOpeningPress(() => {
    survey.trackBanner();
    deepLinkOpener.openURL(content?.genericBanner?.deepLink);
  });

  if (survey.hasFailed) return <SurveyErrorView onRetry={survey.load} />;
  return (
    <View style={styles.page}>
      <View {...inertWhile(isLoading)} style={styles.page}>
        <SurveyHeaderPicture
          address={imageBanner}
          title={isSubmitted ? undefined : content?.surveyTitle}
        />
        {isSubmitted ? (
          <SurveyEndView
            content={content}
            wasSubmittedBefore={survey.wasSubmittedBefore}
            onBannerPress={openBanner}
            goBack={navigation.goBack}
          />
        ) : (
          <>
            <ScrollView
              keyboardShouldPersistTaps="handled"
              automaticallyAdjustKeyboardInsets
              style={sheetStyle}
              contentContainerStyle={styles.form}
            >
              <ZNKText variant="title-2">{content?.scoreQuestion}</ZNKText>
              <NpsScorePicker
                question={content?.scoreQuestion}
                selectedScore={score}
                setScore={survey.chooseScore}
              />
              {band && (
                <NpsVerbatimSection
                  question={band.question}
                  verbatims={band.verbatim}
                  selectedVerbatims={survey.verbatims}
                  onSelectVerbatims={survey.chooseVerbatims}
                  openEndedQuestion={band.openEndedQuestion}
                  openEndedAnswer={survey.textAnswer}
                  onChangeOpenEndedAnswer={survey.setTextAnswer}
                />
              )}
            </ScrollView>
            <View
              style={[
                styles.bar,
                { height: getSubmitBarHeight(), paddingBottom: ZNKUtil.getBottomInsetHeight() },
              ]}
            >
              <ZNKButton
                text={getText('survey_nps_submit')}
                disabled={!survey.canSubmit}
                onPress={() => survey.submit()}
              />
            </View>
          </>
        )}
      </View>
      {isLoading && (
        <View style={styles.overlay}>
          <ZNKLoadingIndicator />
        </View>
      )}
      <ConfirmationModal
        isVisible={isLeaving && isUnanswered}
        animationIn="fadeIn"
        animationOut="fadeOut"
        backdropTransitionOutTiming={0}
        title={getText(`${texts}_title`)}
        content={<ZNKText>{getText(`${texts}_subtitle`)}</ZNKText>}
        buttonFlexDirection="column"
        secondaryButtonText={getText(`${texts}_cancel_button`)}
        onSecondaryButtonPress={stay}
        onBackButtonPress={stay}
        primaryButtonText={getText(`${texts}_confirm_button`)}
        onPrimaryButtonPress={() => {
          stay();
          navigation.goBack();
        }}
      />
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  form: { gap: spacing.l, padding: spacing.m, paddingTop: spacing.l },
  bar: {
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderTopWidth: 1,
    borderTopColor: color.borderSubtle,
  },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
