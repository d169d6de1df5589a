import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface ClaimPaymentNotificationProps {
  text: string;
  onClose: () => void;
}

/** What the insurer has to say before accounts are chosen. */
export const ClaimPaymentNotification = ({ text, onClose }: ClaimPaymentNotificationProps) => (
  <View style={styles.bar}>
    <InfoIcon width={20} height={20} accentColor={color.uiBlueDark} />
    <ZNKText variant="ui-small" style={styles.text}>
      {text}
    </ZNKText>
    <ZNKTouchableWrapper
      accessibilityLabel={getText('general_button_close')}
      hitSlop={spacing.s}
      onPress={onClose}
    >
      <View>
        <CloseIcon width={20} height={20} accentColor={color.uiBlueDark} />
      </View>
    </ZNKTouchableWrapper>
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiBlueLight,
  },
  text: { flex: 1, color: color.uiBlueDark },
});
