import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKCheckboxGroup, ZNKInputField, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import { ThankYouPicture } from './ThankYouPicture';
import type { VoteOption } from './voteQuestions';

export interface VoteAnswer {
  /** The values of the ticked reasons. */
  voteFeedback: string[];
  voteComment: string;
}

interface ArticleVoteTrayProps {
  isVisible: boolean;
  /** Whether there is nothing to ask, only thanks to say. */
  isSubmitted: boolean;
  /** The vote that opened the tray. */
  voteType: string;
  title?: string;
  inputFieldTitle?: string;
  inputFieldPlaceholderText?: string;
  primaryButtonText?: string;
  feedbackTitle?: string;
  feedbackDescription?: string;
  feedbackButtonText?: string;
  feedbackOptions: VoteOption[];
  withOptions: boolean;
  withTextInput: boolean;
  onSubmit: (answer: VoteAnswer) => void;
  onDismiss: () => void;
}

const MAX_CHARACTERS = 140;
const NO_ANSWER: VoteAnswer = { voteFeedback: [], voteComment: '' };

/** Asks for the reasons of a vote, then thanks for them. Typing in it draws nothing of the page below. */
export const ArticleVoteTray = memo(function ArticleVoteTray({
  isVisible,
  isSubmitted,
  voteType,
  title,
  inputFieldTitle,
  inputFieldPlaceholderText,
  primaryButtonText,
  feedbackTitle,
  feedbackDescription,
  feedbackButtonText,
  feedbackOptions,
  withOptions,
  withTextInput,
  onSubmit,
  onDismiss,
}: ArticleVoteTrayProps) {
  const [submitted, setSubmitted] = useState(isSubmitted);
  const [answer, setAnswer] = useState(NO_ANSWER);

  // Each opening starts anew, but what was there stays while the tray leaves.
  const opening = isVisible && `${voteType} ${isSubmitted}`;
  const [lastOpening, setLastOpening] = useState(opening);
  if (opening !== lastOpening) {
    setLastOpening(opening);
    if (opening) {
      setSubmitted(isSubmitted);
      setAnswer(NO_ANSWER);
    }
  }

  const submit = () => {
    // The second tap of a double tap would close the thanks, whose button takes the place of this one.
    noteChangeUnderFinger();
    onSubmit(answer);
    setSubmitted(true);
  };

  const { voteFeedback, voteComment } = answer;
  return (
    <BottomSheet
      variant="tray"
      isVisible={isVisible}
      title={submitted ? feedbackTitle : title}
      avoidKeyboard
      onClose={onDismiss}
    >
      {submitted ? (
        <View style={styles.thanks}>
          <ThankYouPicture />
          <ZNKText style={styles.description}>{feedbackDescription}</ZNKText>
        </View>
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.questions}>
          {withOptions && (
            <ZNKCheckboxGroup
              options={feedbackOptions}
              value={voteFeedback}
              onChange={(ticked) => setAnswer({ ...answer, voteFeedback: ticked })}
            />
          )}
          {withTextInput && (
            <View style={styles.comment}>
              <ZNKText variant="title-3">{inputFieldTitle}</ZNKText>
              <ZNKInputField
                accessibilityLabel={inputFieldTitle}
                placeholder={inputFieldPlaceholderText}
                value={voteComment}
                characterRestriction={MAX_CHARACTERS}
                maxLength={MAX_CHARACTERS}
                onChangeText={(text) => setAnswer({ ...answer, voteComment: text })}
              />
            </View>
          )}
        </ScrollView>
      )}
      <View style={styles.footer}>
        <ZNKButton
          variant={ZNKButton.VARIANT.PRIMARY}
          text={
            submitted
              ? feedbackButtonText || getText('cx_helpcenter_close_button')
              : primaryButtonText || getText('cx_helpcenter_submit_button')
          }
          disabled={!submitted && voteFeedback.length === 0 && voteComment === ''}
          onPress={submitted ? onDismiss : submit}
        />
      </View>
    </BottomSheet>
  );
});

const { spacing } = appResources;

const styles = StyleSheet.create({
  questions: { flexShrink: 1 },
  comment: { gap: spacing.xs, padding: spacing.m },
  thanks: { alignItems: 'center', gap: spacing.m, padding: spacing.l },
  description: { textAlign: 'center' },
  footer: { padding: spacing.m, paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
});
