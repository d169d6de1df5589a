import { View } from 'react-native';
import { ContactUsBottomTray } from '@/cx/shared/ContactUsBottomTray';
import { OverlayTitle } from '@/cx/shared/OverlayTitle';
import { HangUpPicture } from '@/kits/common/pictures/HangUpPicture';
import { KZButton, KZText } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { useCallInsets } from '../callInsets';

interface HangUpConfirmationTrayProps {
  title?: string;
  description?: string;
  isVisible: boolean;
  labelTopButton?: string;
  labelBottomButton?: string;
  /** Also whenever the tray is dismissed. */
  handlePressTopButton: () => void;
  handlePressBottomButton: () => void;
}

/** Asks a waiting customer whether to give up. */
export function HangUpConfirmationTray({
  title,
  description,
  isVisible,
  labelTopButton,
  labelBottomButton,
  handlePressTopButton,
  handlePressBottomButton,
}: HangUpConfirmationTrayProps) {
  const styles = useStyles();
  const { bottom } = useCallInsets();
  return (
    <ContactUsBottomTray isVisible={isVisible} onDismiss={handlePressTopButton}>
      <View style={styles.picture} testID="image-hangup-confirmation-illustration">
        <HangUpPicture width={120} height={120} />
      </View>
      <View style={styles.texts}>
        <OverlayTitle variant="titleNormal" testID="label-hangup-confirmation-title">
          {title}
        </OverlayTitle>
        <KZText variant="paragraphNormal" testID="label-hangup-confirmation-description">
          {description}
        </KZText>
      </View>
      <View
        style={[styles.buttons, { paddingBottom: bottom + 16 }]}
        testID="frame-hangup-confirmation-buttons"
      >
        <KZButton
          size="LARGE"
          stretchable
          label={labelTopButton}
          onPress={handlePressTopButton}
          testID="button-hangup-confirmation-cancel"
        />
        <KZButton
          role="SECONDARY"
          size="LARGE"
          stretchable
          label={labelBottomButton}
          onPress={handlePressBottomButton}
          testID="button-hangup-confirmation-end-call"
        />
      </View>
    </ContactUsBottomTray>
  );
}

const useStyles = createThemedStyles((tokens, { KZSize }) => ({
  picture: { alignItems: 'center', marginTop: 16 } as const,
  texts: { padding: KZSize.lg, gap: KZSize.sm },
  buttons: {
    padding: KZSize.lg,
    gap: KZSize.sm,
    backgroundColor: tokens.KZStyleSurfaceBgcolorHighlight,
  },
}));
