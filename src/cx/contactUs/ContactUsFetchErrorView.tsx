import { StyleSheet, View } from 'react-native';
import { RefreshIcon } from '@/kits/common/pictures/RefreshIcon';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';

interface ContactUsFetchErrorViewProps {
  onPressRefreshButton: () => void;
}

/** Takes the place of the page when its data didn't come. */
export const ContactUsFetchErrorView = ({ onPressRefreshButton }: ContactUsFetchErrorViewProps) => (
  <View style={styles.column}>
    <ServerErrorPicture width={200} height={200} />
    <ZNKText numberOfLines={2} style={styles.text}>
      {getText('cx_contactus_error_title_message')}
    </ZNKText>
    <ZNKButton.IconEnd
      variant={ZNKButton.VARIANT.CIRCULAR_PRIMARY}
      size="medium"
      text={getText('cx_contactus_label_button_error')}
      Icon={LightRefreshIcon}
      onPress={givingWay(onPressRefreshButton)}
      style={styles.button}
    />
  </View>
);

const LightRefreshIcon = () => (
  <RefreshIcon width={16} height={16} accentColor={appResources.color.lightPrimary} />
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', padding: appResources.spacing.m },
  text: { textAlign: 'center' },
  button: { marginTop: appResources.spacing.xs, elevation: 0, shadowOpacity: 0 },
});
