import { StyleSheet, View } from 'react-native';
import { EditIcon } from '@/kits/common/pictures/EditIcon';
import { StarIcon } from '@/kits/common/pictures/StarIcon';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { SurveyButton } from './SurveyButton';
import { SurveyGradient } from './SurveyGradient';
import { STARS } from './SurveyStarRating';
import type { AgentSurveyState } from './useAgentSurvey';

/** Thanks for the stars, and leads to the form once more. */
export function AgentSurveyAfterRating(survey: AgentSurveyState) {
  const { ratingState = 0, isError, handleSubmitRating } = survey;
  const { KZComponents } = useKZTheme();
  return (
    <View
      testID={`frame-csat-survey-after-${survey.getRatingCategory(ratingState)}`}
      style={styles.filling}
    >
      <SurveyGradient {...survey} />
      <View
        testID="frame-csat-survey-after-top-container"
        style={[styles.top, { borderBottomColor: KZComponents.KZStyleLineBordercolorSubtle }]}
      >
        <KZText
          variant="uiSmall"
          ink="KZStyleTextInkSecondaryOncolorbg"
          style={styles.label}
          testID="label-csat-survey-after-rating-text"
        >
          {survey.postRatingRatingLabel}
        </KZText>
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={`${ratingState}★`}
          style={styles.stars}
        >
          {STARS.map((star) => {
            const isFilled = ratingState >= star;
            return (
              <View
                key={star}
                testID={`icon-csat-survey-after-star-${star}${isFilled ? '-filled' : ''}`}
              >
                <StarIcon
                  width={KZSize.lg}
                  height={KZSize.lg}
                  accentColor={KZComponents.KZStyleIconInkHighlightYellow}
                  isOutline={!isFilled}
                />
              </View>
            );
          })}
        </View>
      </View>
      <View testID="frame-csat-survey-after-bottom-container" style={styles.bottom}>
        <KZText variant="titleSmall" ink={survey.titleColor} testID="label-csat-survey-after-title">
          {survey.bubbleTitle}
        </KZText>
        <KZText
          variant="paragraphSmall"
          ink={survey.subtitleColor}
          testID="label-csat-survey-after-subtitle"
        >
          {survey.bubbleSubtitle}
        </KZText>
        <SurveyButton
          role="SECONDARY"
          size="LARGE"
          hasFailed={isError !== undefined}
          TrailingIcon={EditIcon}
          label={survey.buttonLabel}
          loading={survey.isLoading}
          onPress={() => handleSubmitRating(ratingState)}
          testID="button-csat-survey-after-tell-us-button"
        />
      </View>
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  filling: { flexGrow: 1 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.sm,
    paddingHorizontal: KZSize.lg,
    paddingVertical: KZSize.md,
    borderBottomWidth: 1,
  },
  label: { flexShrink: 1 },
  stars: { flexDirection: 'row', gap: KZSize.xs },
  bottom: { gap: KZSize.sm, padding: KZSize.lg },
});
