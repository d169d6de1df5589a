import { StyleSheet, View } from 'react-native';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';
import { HeaderStrip } from '@/shared/navigation/headers/HeaderStrip';

/** Stands where a survey could not be shown. */
export const SurveyErrorView = ({ onRetry }: { onRetry?: () => void }) => (
  <View style={styles.page}>
    <HeaderStrip />
    <ServerErrorPicture width={150} height={150} />
    <ZNKText variant="title-2" style={styles.text}>
      {getText('survey_default_error_title')}
    </ZNKText>
    <ZNKText variant="ui-small" style={styles.text}>
      {getText('survey_default_error_subtitle')}
    </ZNKText>
    {onRetry && (
      <ZNKButton text={getText('survey_default_error_retry_button')} onPress={givingWay(onRetry)} />
    )}
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.l,
    backgroundColor: color.uiLightPrimary,
  },
  text: { textAlign: 'center' },
});
