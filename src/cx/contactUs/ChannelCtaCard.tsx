import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { MinimizedCallContext } from '@/cx/call/MinimizedCallContext';
import { CallIcon } from '@/kits/common/pictures/CallIcon';
import { ChatIcon } from '@/kits/common/pictures/ChatIcon';
import { KZButton, KZPrimitives, KZText } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';

interface ChannelCtaCardProps {
  title: string;
  subtitle: string;
  width: number;
  /** The picture at the top. */
  imageSvg: ReactNode;
  isTopButtonShown?: boolean;
  isBottomButtonShown?: boolean;
  isTopButtonDisabled?: boolean;
  isBottomButtonDisabled?: boolean;
  onPressTopButton: () => void;
  onPressBottomButton: () => void;
}

/** The last card of the carousel: how to reach customer service without a booking. */
export function ChannelCtaCard({
  title,
  subtitle,
  width,
  imageSvg,
  isTopButtonShown = true,
  isBottomButtonShown = true,
  isTopButtonDisabled = false,
  isBottomButtonDisabled = false,
  onPressTopButton,
  onPressBottomButton,
}: ChannelCtaCardProps) {
  const { ongoingCall } = useContext(MinimizedCallContext).state;
  return (
    <View testID="card-cta" style={[styles.card, { width }]}>
      <View testID="image-cta">{imageSvg}</View>
      <View style={styles.texts}>
        <KZText variant="uiLarge" numberOfLines={3}>
          {title}
        </KZText>
        <KZText variant="paragraphSmall" numberOfLines={4}>
          {subtitle}
        </KZText>
      </View>
      <View style={styles.buttons}>
        {isTopButtonShown && (
          <KZButton
            stretchable
            label={getText('cx_contactus_chat_cta_button_label')}
            TrailingIcon={ChatIcon}
            disabled={isTopButtonDisabled || ongoingCall}
            onPress={onPressTopButton}
            testID="button-chat-now"
          />
        )}
        {isBottomButtonShown && (
          <KZButton
            stretchable
            role="SECONDARY"
            label={getText('cx_contactus_show_all_phone_numbers_label')}
            TrailingIcon={CallIcon}
            disabled={isBottomButtonDisabled || ongoingCall}
            onPress={onPressBottomButton}
            testID="button-show-all-phone"
          />
        )}
      </View>
    </View>
  );
}

const { KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  card: { flex: 1, gap: KZSize.md, padding: KZSize.lg },
  texts: { gap: KZSize.sm },
  buttons: { gap: KZSize.sm, marginTop: 'auto' },
});
