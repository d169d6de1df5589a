import { QueryClientProvider } from '@tanstack/react-query';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { queryClient } from '@/shared/queries/queryClient';
import { SurveyButton } from './SurveyButton';
import { SurveyIllustration } from './SurveyIllustration';
import { SurveyStarRating } from './SurveyStarRating';
import { SurveySubtitle } from './SurveySubtitle';
import { type BotSurveyModalProps, useBotSurveyModal } from './useBotSurveyModal';

/** Asks how the virtual assistant has helped so far. */
export const BotSurveyModal = (props: BotSurveyModalProps) => (
  <QueryClientProvider client={queryClient}>
    <Modal {...props} />
  </QueryClientProvider>
);

function Modal(props: BotSurveyModalProps) {
  const survey = useBotSurveyModal(props);
  // A second notice might close what lies below the dialog.
  const close = useOpeningPress(survey.handleClosePopup);
  const { KZComponents } = useKZTheme();
  return (
    <View style={[styles.modal, { backgroundColor: KZComponents.KZStyleCardBgcolor }]}>
      <ZNKTouchableWrapper accessibilityLabel={spokenLabel('close')} onPress={close}>
        <View style={styles.close}>
          <CloseIcon accentColor={KZComponents.KZStyleTextInkPrimary} />
        </View>
      </ZNKTouchableWrapper>
      <ScrollView contentContainerStyle={styles.column}>
        <SurveyIllustration
          {...survey}
          width={200}
          height={100}
          testID="image-bot-survey-before-illustration"
        />
        <KZText variant="titleNormal" style={styles.title}>
          {getText('cx_bot_survey_title')}
        </KZText>
        <SurveySubtitle text={survey.bubbleSubtitle} color={survey.subtitleColor} />
        <SurveyStarRating
          rating={survey.rating}
          setRating={survey.handleUpdateRating}
          withSubmitButton
        />
        <SurveyButton
          size="LARGE"
          hasFailed={survey.isErrorForm}
          label={survey.ctaButtonLabel}
          disabled={survey.isSubmitDisabled}
          loading={survey.isSubmittingForm}
          onPress={survey.handleSubmitSurvey}
        />
      </ScrollView>
    </View>
  );
}

const { KZSize, KZRadius } = KZPrimitives;
const styles = StyleSheet.create({
  modal: { flex: 1, paddingTop: KZSize.md },
  close: {
    alignSelf: 'flex-end',
    marginRight: KZSize.md,
    padding: KZSize.sm,
    borderRadius: KZRadius.rounded,
    overflow: 'hidden',
  },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: KZSize.lg,
    padding: KZSize.lg,
  },
  title: { textAlign: 'center' },
});
