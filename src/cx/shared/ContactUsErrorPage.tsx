import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { KZButton, KZText } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';

interface ContactUsErrorPageProps {
  title?: string | null;
  subTitle?: string | null;
  ctaLabel?: string;
  onClick?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Fills a page of customer service that has nothing to show, and may offer to try again. */
export function ContactUsErrorPage({
  title,
  subTitle,
  ctaLabel,
  onClick,
  style,
}: ContactUsErrorPageProps) {
  const window = useWindowDimensions();
  const height = window.height - ZNKUtil.getBottomInsetHeight() - ZNKUtil.getAppBarHeight();
  return (
    <View testID="frame-contact-us-error-page" style={[styles.page, { height }, style]}>
      <ServerErrorPicture width={180} height={180} />
      <View style={styles.texts}>
        <KZText variant="titleNormal" style={styles.centred} testID="label-contact-us-error-title">
          {title ?? getText('cx_contactus_page_failed_to_load_title')}
        </KZText>
        <KZText
          variant="paragraphNormal"
          ink="KZStyleTextInkSecondary"
          style={[styles.centred, { width: 0.75 * window.width }]}
          testID="label-contact-us-error-description"
        >
          {subTitle ?? getText('cx_contactus_page_failed_to_load_description')}
        </KZText>
      </View>
      {ctaLabel && onClick ? (
        <View>
          <KZButton
            size="LARGE"
            label={ctaLabel}
            onPress={givingWay(onClick)}
            testID="button-contact-us-error-page"
          />
        </View>
      ) : null}
    </View>
  );
}

const { spacing } = appResources;
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.m,
  },
  texts: { alignItems: 'center', gap: spacing.xxs },
  centred: { textAlign: 'center' },
});
