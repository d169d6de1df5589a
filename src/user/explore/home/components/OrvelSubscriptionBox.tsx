import { StyleSheet, View } from 'react-native';
import { MailIcon } from '@/kits/common/pictures/MailIcon';
import { ZNKButton, ZNKInputField, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ContentResource } from '@/user/explore/article/articleFeed';
import type { TrackEvent } from './trackEvent';
import { useNewsletter } from './useNewsletter';

interface OrvelSubscriptionBoxProps {
  /** The texts of the newsletter. */
  crNewsletter: ContentResource;
  onTrack: TrackEvent;
  /** Called when there is an answer to read at the end of the box. */
  onAnswerShown: () => void;
}

/** Takes the e-mail address of a reader who wants the newsletter. */
export function OrvelSubscriptionBox({
  crNewsletter,
  onTrack,
  onAnswerShown,
}: OrvelSubscriptionBoxProps) {
  const { email, message, isLoading, changeEmail, subscribe } = useNewsletter(onTrack);
  const answer = message && crNewsletter[message];
  return (
    <View style={styles.box}>
      <ZNKText variant="title-3" ink="white">
        {crNewsletter.titleMessage}
      </ZNKText>
      <ZNKText variant="ui-small" ink="white">
        {crNewsletter.subtitleMessage}
      </ZNKText>
      <View style={styles.row}>
        <View style={styles.field}>
          <ZNKInputField
            variant={ZNKInputField.VARIANT_STANDARD}
            accessibilityLabel={crNewsletter.placeholder}
            placeholder={crNewsletter.placeholder}
            iconLeft={<MailIcon accentColor={color.uiDarkSecondary} />}
            value={email}
            onChangeText={changeEmail}
            onSubmitEditing={subscribe}
            autoCapitalize="none"
            autoComplete="email"
            // With `keyboardType` the field would drop blanks, but an address counts exactly as it was typed.
            inputMode="email"
            returnKeyType="send"
          />
        </View>
        <View style={styles.button}>
          <ZNKButton
            variant={ZNKButton.VARIANT.SECONDARY}
            size={ZNKButton.SIZE.SMALL}
            text={crNewsletter.subscribeButton}
            loading={isLoading}
            onPress={subscribe}
            style={styles.buttonFrame}
          />
        </View>
      </View>
      {answer ? (
        <ZNKText
          variant="ui-small"
          ink={message === 'successMessage' ? 'positive' : 'alert'}
          accessibilityLiveRegion="polite"
          onLayout={onAnswerShown}
          style={styles.answer}
        >
          {answer}
        </ZNKText>
      ) : null}
    </View>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  box: { gap: spacing.xxs, padding: spacing.m, backgroundColor: color.uiBlueSecondary },
  row: { flexDirection: 'row', gap: spacing.xs, marginTop: spacing.xs },
  field: { flex: 2 },
  button: { flex: 1 },
  buttonFrame: { minHeight: 40, paddingHorizontal: spacing.xxs },
  /** Red and green can't be read on blue. */
  answer: {
    marginTop: spacing.xs,
    padding: spacing.xs,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
});
