import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { KZButton } from '@/kits/kz-earlier';
import { ZNKHtmlText, ZNKSnackbarContainer } from '@/kits/znk';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { openPages } from '@/kits/znk/controls/snackbar/openPages';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface CouponTermsContentProps {
  couponTnc?: string;
  couponCtaText?: string;
  /** A coupon without a code has none. */
  handleClickCta?: () => void;
}

/** What a coupon is good for, and a button that copies its code. */
export function CouponTermsContent({
  couponTnc,
  couponCtaText,
  handleClickCta,
}: CouponTermsContentProps) {
  const messages = useRef<SnackbarHandle>(null);
  // A message on the page would be hidden by these terms.
  useEffect(
    () =>
      openPages.add({
        snackbar: { show: (options) => messages.current?.show(options) },
        isInFront: () => true,
      }),
    [],
  );
  return (
    <View style={styles.terms}>
      <ScrollView contentContainerStyle={styles.content}>
        <ZNKHtmlText htmlText={couponTnc} />
        {handleClickCta && (
          <KZButton
            role="PRIMARY"
            stretchable
            label={couponCtaText || 'Copy'}
            onPress={handleClickCta}
          />
        )}
      </ScrollView>
      <ZNKSnackbarContainer ref={messages} />
    </View>
  );
}

export const CouponTermsButton = ({ onPress }: { onPress: () => void }) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={getText('merchandising_coupon_terms_accessibility_label')}
    hitSlop={spacing.s}
    onPress={onPress}
  >
    <InfoIcon width={16} height={16} accentColor={color.uiBluePrimary} />
  </PressArea>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  terms: { flexShrink: 1 },
  content: { gap: spacing.m, padding: spacing.m },
});
