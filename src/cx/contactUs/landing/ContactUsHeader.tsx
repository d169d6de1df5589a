import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { KZPrimitives, KZText } from '@/kits/kz';
import { ZNKImage } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface ContactUsHeaderProps {
  name?: string;
  loadingContactUs: boolean;
  /** The address of the badge of the customer's priority tier. */
  tierIndicator?: string;
}

/** Greets the customer. */
export function ContactUsHeader({ name, loadingContactUs, tierIndicator }: ContactUsHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.texts}>
        <KZText ink="KZStyleTextInkSecondaryOncolorbgInvert" testID="label-user-name">
          {getText('cx_contactus_header', {
            name: name && getText('cx_contactus_header_name', { name }),
          })}
        </KZText>
        <KZText
          variant="titleSmall"
          ink="KZStyleTextInkPrimaryInvert"
          numberOfLines={2}
          style={{ width: (ZNKUtil.getScreenWidth() * 2) / 3, maxWidth: '100%' }}
        >
          {getText('cx_contactus_header_question')}
        </KZText>
      </View>
      {loadingContactUs ? (
        <ShimmerBox width={150} height={26} />
      ) : (
        tierIndicator && (
          <ZNKImage
            source={{ uri: tierIndicator }}
            resizeMode="contain"
            style={styles.badge}
            testID="image-user-priority-badge"
          />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: appResources.spacing.m,
    paddingBottom: appResources.spacing.xs,
    backgroundColor: KZPrimitives.KZBrand.primary,
  },
  texts: { flexShrink: 1 },
  badge: { width: 130, aspectRatio: 3.625 },
});
