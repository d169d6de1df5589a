import { StyleSheet, View } from 'react-native';
import { LongWaitPicture } from '@/kits/common/pictures/LongWaitPicture';
import { ZNKButton, ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { color, elevation, spacing, style, typography } = appResources;

/** Covers the page until the chart is there. */
export const SeatPickerLoading = () => (
  <View style={[styles.centred, styles.cover]}>
    <ZNKLoadingIndicator />
    <ZNKText style={styles.title}>{getText('event_seat_picker_loading_title')}</ZNKText>
    <ZNKText style={styles.message}>{getText('event_seat_picker_loading_text')}</ZNKText>
  </View>
);

/** Stands in place of the page when there is no chart. */
export const SeatPickerError = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.centred}>
    <LongWaitPicture />
    <ZNKText accessibilityRole="header" style={styles.title}>
      {getText('event_seat_picker_error_title')}
    </ZNKText>
    <ZNKText style={styles.message}>{getText('event_seat_picker_error_message')}</ZNKText>
    <ZNKButton
      text={getText('general_button_try_again')}
      buttonStyle={style.buttonPrimary}
      style={styles.button}
      onPress={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({
  centred: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.l,
    backgroundColor: color.uiLightNeutral,
  },
  cover: { ...StyleSheet.absoluteFill, ...elevation.float },
  title: {
    ...typography.title1,
    marginTop: spacing.m,
    color: color.uiDarkPrimary,
    textAlign: 'center',
  },
  message: {
    ...typography.uiSmall,
    marginTop: spacing.xs,
    color: color.uiDarkSecondary,
    textAlign: 'center',
  },
  button: { marginTop: spacing.l },
});
