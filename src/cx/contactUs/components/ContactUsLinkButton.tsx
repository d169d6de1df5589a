import { StyleSheet, View } from 'react-native';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** The way from the end of an article to customer service. */
export function ContactUsLinkButton({ onPress }: { onPress: () => void }) {
  return (
    <View>
      <ZNKText smartKey="cx_helpcenter_contact_us_link_title" style={styles.title} />
      <ZNKText smartKey="cx_helpcenter_contact_us_link_sub_title" variant="ui-small" />
      <ZNKButton.IconStart
        smartKey="cx_helpcenter_contact_us_link_button"
        variant="text-black"
        Icon={HeadsetIcon}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...appResources.typography.weightMedium, color: appResources.color.uiDarkPrimary },
  button: { backgroundColor: 'white', justifyContent: 'flex-start' },
});
