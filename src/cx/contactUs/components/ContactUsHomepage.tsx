import { StyleSheet } from 'react-native';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { ZNKCardView, ZNKDrillDown, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** The way from a page of answers to customer service. */
export function ContactUsHomepage({ onPress }: { onPress: () => void }) {
  return (
    <ZNKCardView>
      <ZNKText
        smartKey="cx_helpcenter_contact_us_link_title"
        variant="title-2"
        style={styles.title}
      />
      <ZNKDrillDown
        IconStart={HeadsetIcon}
        smartKey={{
          cellText: 'cx_helpcenter_contact_us_link_button',
          description: 'cx_helpcenter_contact_us_link_sub_title',
          accessibilityLabel: 'cx_helpcenter_contact_us_link_button',
        }}
        onPress={() => onPress()}
      />
    </ZNKCardView>
  );
}

const styles = StyleSheet.create({
  title: { padding: appResources.spacing.m, paddingBottom: appResources.spacing.xs },
});
