import { StyleSheet, View } from 'react-native';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface VacationNoticeProps {
  title: string;
  message: string;
  buttonText: string;
  /** Without it there is no button. */
  onPress?: () => void;
}

/** Says in place of a page why there is nothing to see. */
export const VacationNotice = ({ title, message, buttonText, onPress }: VacationNoticeProps) => (
  <View style={styles.page}>
    <ServerErrorPicture accentColor={color.uiDarkSecondary} fillColor={color.uiDarkSecondary} />
    <ZNKText accessibilityRole="header" numberOfLines={2} style={styles.title}>
      {title}
    </ZNKText>
    <ZNKText variant="ui-small" ink="secondary" style={styles.message}>
      {message}
    </ZNKText>
    {onPress && (
      <ZNKButton
        text={buttonText}
        buttonStyle={appResources.style.buttonPrimary}
        onPress={() => onPress()}
      />
    )}
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    backgroundColor: color.uiLightStain,
  },
  title: { marginTop: spacing.m, fontWeight: '600', textAlign: 'center' },
  message: { marginTop: spacing.xs, marginBottom: spacing.m, textAlign: 'center' },
});
