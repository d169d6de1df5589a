/*
 * Shows a line of text with a chat button and, if the card offers it, a call button. Each button
 * depends on its own maintenance flag, so one can be off while the other works, and both are
 * blocked while a call is going on or something is being submitted.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { generateCardFooterKey } from '@/cx/shared/cxUtils';
import { CallIcon } from '@/kits/common/pictures/CallIcon';
import { ChatIcon } from '@/kits/common/pictures/ChatIcon';
import { KZButton, KZText } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { BookingCard } from './useCard';

/** The ways to speak with somebody about a booking. */
export function BookingCardFooter({
  index,
  bookingData,
  maintenance,
  bookingCardCRText,
  isShowCallButton,
  isLoadingSubmitConversation,
  isSomeSubmissionMutating,
  handlePressChat,
  handleOpenCallTray,
  handleTrackOpenCallTray,
}: BookingCard) {
  const { ongoingCall } = useContext(MinimizedCallContext).state;
  // A submission begun elsewhere also counts, which keeps a second conversation from being started
  // alongside it. Only isLoadingSubmitConversation makes the chat button show that it is loading.
  const isBusy = ongoingCall || isSomeSubmissionMutating;
  /** Every card has these buttons, so a screen reader says whose they are. */
  const labelOf = (text: string) => [text, bookingData?.bookingTitle].filter(Boolean).join(', ');
  // The text is chosen by the state of maintenance. If there is none for that state, an empty text
  // still takes up the free width and keeps the buttons at the end of the row.
  return (
    <View style={styles.row}>
      <KZText numberOfLines={2} style={styles.text} testID="label-booking-card-footer">
        {bookingCardCRText?.[generateCardFooterKey(maintenance)] ?? ''}
      </KZText>
      <View style={styles.button}>
        <KZButton
          size="LARGE"
          stretchable
          TrailingIcon={ChatIcon}
          accessibilityLabel={labelOf(getText('cx_contactus_chat_cta_button_label'))}
          loading={isLoadingSubmitConversation}
          disabled={!maintenance.enableChatAction || isBusy}
          onPress={handlePressChat}
          testID={`button-chat-card-${index}`}
        />
      </View>
      {isShowCallButton && (
        <View style={styles.button}>
          <KZButton
            size="LARGE"
            role="SECONDARY"
            stretchable
            TrailingIcon={CallIcon}
            accessibilityLabel={labelOf(getText('cx_contactus_call_intermediary_title'))}
            disabled={!maintenance.enableCallAction || isBusy}
            onPress={() => {
              // The tray is opened by the card's index, so it can find the booking that the call
              // is about.
              handleOpenCallTray(index);
              handleTrackOpenCallTray();
            }}
            testID={`button-call-card-${index}`}
          />
        </View>
      )}
    </View>
  );
}

const { spacing } = appResources;
/**
 * The automatic top margin takes up whatever height is left in the card, so footers line up at the
 * bottom however much stands above them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    marginTop: 'auto',
    marginHorizontal: spacing.m,
  },
  text: { flex: 1 },
  // The same while a chat is being opened, when dots take the place of the icon.
  button: { width: 64 },
});
