import { Keyboard, StyleSheet, View } from 'react-native';
import { KZPrimitives, KZText } from '@/kits/kz';
import { ZNKInputField } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

interface OtherFeedbackInputProps {
  answer: string;
  descriptionFeedbackLabel?: string;
  /** Follows the count of characters. */
  characterIndicatorLabel?: string;
  onChangeText: (text: string) => void;
}

const MAX_LENGTH = 500;

export function OtherFeedbackInput({
  answer,
  descriptionFeedbackLabel,
  characterIndicatorLabel = '',
  onChangeText,
}: OtherFeedbackInputProps) {
  return (
    <View testID="frame-customer-feedback" style={styles.column}>
      <KZText numberOfLines={2} testID="label-customer-feedback">
        {descriptionFeedbackLabel}
      </KZText>
      <ZNKInputField
        value={answer}
        onChangeText={onChangeText}
        accessibilityLabel={descriptionFeedbackLabel}
        placeholder={getText('cx_contactus_in_app_survey_other_feedback_placeholder')}
        maxLength={MAX_LENGTH}
        multiline
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        onSubmitEditing={Keyboard.dismiss}
        testID="input-customer-feedback"
      />
      <KZText
        variant="uiSmall"
        ink="KZStyleTextInkSecondary"
        style={styles.count}
        testID="label-customer-feedback-answer-length"
      >
        {`${answer.length}/${MAX_LENGTH} ${characterIndicatorLabel}`}
      </KZText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%' },
  count: { alignSelf: 'flex-end', marginVertical: KZPrimitives.KZSize.xs },
});
