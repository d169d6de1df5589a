import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { LoginPicture } from '@/kits/common/pictures/LoginPicture';
import { KZButton, KZText, useKZTheme } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

interface ContactUsErrorProps {
  title?: string;
  subtitle?: string;
  primaryButton?: string;
  onPressPrimaryButton: () => void;
}

/** Fills the page with what stands between the customer and customer service, and the way past it. */
export function ContactUsError({
  title,
  subtitle,
  primaryButton,
  onPressPrimaryButton,
}: ContactUsErrorProps) {
  const { KZComponents } = useKZTheme();
  const { height } = useWindowDimensions();
  return (
    <View
      style={[
        styles.page,
        {
          height,
          paddingBottom: ZNKUtil.getNavBarHeight() + ZNKUtil.getAppBarHeight(),
          backgroundColor: KZComponents.KZStyleCardBgcolor,
        },
      ]}
    >
      <LoginPicture width={250} height={250} accentColor={appResources.color.uiBluePrimary} />
      <KZText variant="titleNormal" style={styles.text} testID="label-error-page-title">
        {title}
      </KZText>
      <KZText
        variant="paragraphNormal"
        ink="KZStyleTextInkSecondary"
        style={styles.text}
        testID="label-error-page-subtitle"
      >
        {subtitle}
      </KZText>
      <View>
        <KZButton
          size="LARGE"
          label={primaryButton}
          TrailingIcon={ChevronRightIcon}
          onPress={onPressPrimaryButton}
          testID="button-error-page"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: appResources.spacing.m,
    paddingHorizontal: appResources.spacing.m,
  },
  text: { textAlign: 'center' },
});
