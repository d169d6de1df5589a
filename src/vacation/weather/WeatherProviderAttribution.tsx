/*
 * Draws a centred line that credits the supplier of the weather data, a translated text with the
 * name followed by a small logo. It handles no press itself; the tray wraps it in a touchable when
 * there is a name to show.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';

interface WeatherProviderAttributionProps {
  providerName: string;
  imageUrl?: string;
}

export const WeatherProviderAttribution = ({
  providerName,
  imageUrl,
}: WeatherProviderAttributionProps) => (
  <View style={styles.row}>
    <ZNKText variant="ui-tiny" ink="primary-interactive" style={styles.text}>
      {`${getText('vacation_destination_weather_tray_attribution_text')} ${providerName}`}
    </ZNKText>
    <CdnImage source={{ uri: imageUrl }} resizeMode="contain" style={styles.logo} />
  </View>
);

const { spacing } = appResources;

/**
 * Only the text may shrink, so a long name gives way instead of pushing the logo out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    padding: spacing.m,
  },
  text: { flexShrink: 1 },
  logo: { width: 16, height: 16 },
});
