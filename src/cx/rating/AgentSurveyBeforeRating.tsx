import { StyleSheet, View } from 'react-native';
import { KZDotLoader, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { SurveyButton } from './SurveyButton';
import { SurveyGradient } from './SurveyGradient';
import { SurveyIllustration } from './SurveyIllustration';
import { SurveyStarRating } from './SurveyStarRating';
import { SurveySubtitle } from './SurveySubtitle';
import type { AgentSurveyState } from './useAgentSurvey';

/** Asks for the stars. */
export function AgentSurveyBeforeRating(survey: AgentSurveyState) {
  const { isError, isLoading, ratingState, withSubmitButton, handleSubmitRating } = survey;
  const { KZComponents } = useKZTheme();
  return (
    <View testID="frame-csat-survey-before">
      {isLoading && !withSubmitButton && (
        <View
          testID="frame-csat-survey-before-loading-overlay"
          style={[styles.cover, { backgroundColor: KZComponents.KZStyleOverlaysScrim }]}
        >
          <KZDotLoader color="#FFFFFF" />
        </View>
      )}
      <View
        testID="frame-csat-survey-before-top-container"
        style={[styles.top, { borderBottomColor: KZComponents.KZStyleLineBordercolorSubtle }]}
      >
        <SurveyGradient {...survey} />
        <SurveyIllustration
          {...survey}
          width={96}
          height={48}
          testID="image-csat-survey-before-illustration"
        />
        <KZText
          variant="paragraphNormalEm"
          ink={survey.titleColor}
          style={styles.title}
          testID="label-csat-survey-before-title"
        >
          {survey.bubbleTitle}
        </KZText>
      </View>
      <View
        testID="frame-csat-survey-before-bottom-container"
        style={[styles.bottom, { backgroundColor: KZComponents.KZStyleCardBgcolor }]}
      >
        <SurveySubtitle text={survey.bubbleSubtitle} color={survey.subtitleColor} />
        <SurveyStarRating
          rating={ratingState}
          setRating={survey.setRatingState}
          withSubmitButton={withSubmitButton}
          handleSubmitButton={handleSubmitRating}
        />
        {withSubmitButton && (
          <SurveyButton
            hasFailed={isError !== undefined}
            label={survey.buttonLabel}
            disabled={!ratingState}
            loading={isLoading}
            onPress={() => handleSubmitRating(ratingState)}
            testID="button-csat-survey-before-submit-button"
          />
        )}
      </View>
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.sm,
    padding: KZSize.md,
    borderBottomWidth: 1,
  },
  title: { flex: 1 },
  bottom: { gap: KZSize.md, padding: KZSize.lg },
});
