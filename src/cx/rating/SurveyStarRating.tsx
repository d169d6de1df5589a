import { StyleSheet, View } from 'react-native';
import { StarIcon } from '@/kits/common/pictures/StarIcon';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';

export const STARS = [1, 2, 3, 4, 5];

interface SurveyStarRatingProps {
  rating?: number;
  setRating: (rating: number) => void;
  /** Whether a press only chooses a rating, which a button then sends. */
  withSubmitButton: boolean;
  /** Sends the rating of a press. */
  handleSubmitButton?: (rating: number) => void;
}

/** Five stars to press. */
export function SurveyStarRating({
  rating = 0,
  setRating,
  withSubmitButton,
  handleSubmitButton,
}: SurveyStarRatingProps) {
  const { KZStyleIconInkHighlightYellow } = useKZTheme().KZComponents;
  return (
    <View style={styles.row}>
      {STARS.map((star) => {
        const isFilled = rating >= star;
        return (
          <ZNKTouchableWrapper
            key={star}
            accessibilityLabel={`${star}★`}
            accessibilityState={{ selected: rating === star }}
            hitSlop={KZSize.md / 2}
            onPress={() => (withSubmitButton ? setRating(star) : handleSubmitButton?.(star))}
          >
            <View testID={`icon-csat-survey-before-star-${star}${isFilled ? '-filled' : ''}`}>
              <StarIcon
                width={KZSize.xl2}
                height={KZSize.xl2}
                accentColor={KZStyleIconInkHighlightYellow}
                isOutline={!isFilled}
              />
            </View>
          </ZNKTouchableWrapper>
        );
      })}
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: KZSize.md },
});
