import { StyleSheet, View } from 'react-native';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';
import { FullScreenError } from '@/shared/pageState/FullScreenError';
import type { ServiceError } from '@/shared/services/ServiceError';
import { absoluteFill } from './contentCommonConstants';

interface ContentErrorViewProps {
  /** What is said where the content is missing, and not the connection. */
  title: string;
  message: string;
  error: ServiceError;
  retry: () => void;
}

/** Fills the place of content that can't be shown, and says whether the connection or the content is missing. */
export function ContentErrorView({ title, message, error, retry }: ContentErrorViewProps) {
  const isAnswered = error.code !== 'ECONNABORTED' && error.response;
  if (!isAnswered) return <FullScreenError retry={retry} style={styles.noConnection} />;
  return (
    <View style={styles.page}>
      <ServerErrorPicture accentColor={uiDarkSecondary} fillColor={uiDarkSecondary} />
      <ZNKText variant="title-1" accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </ZNKText>
      <ZNKText ink="secondary" style={styles.message}>
        {message}
      </ZNKText>
      <ZNKButton
        text={getText('general_button_try_again')}
        buttonStyle={appResources.style.buttonPrimary}
        onPress={givingWay(retry)}
      />
    </View>
  );
}

const { color, spacing } = appResources;
const { uiDarkSecondary } = color;

const styles = StyleSheet.create({
  noConnection: { width: '100%' },
  page: {
    ...StyleSheet.flatten(absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.m,
    backgroundColor: color.uiLightStain,
  },
  title: { marginTop: spacing.l },
  message: { marginVertical: spacing.m, textAlign: 'center' },
});
