import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { CopyIcon } from '@/kits/common/pictures/CopyIcon';
import { readAlone } from '@/kits/common/press/readAlone';
import { ZNKCardView, ZNKSnackbarContainer, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { copyToClipboard } from '@/platform/clipboard';
import { isiOS } from '@/platform/operatingSystem';

interface ContactUsCardProps {
  icon?: ReactNode;
  /** Text keys, as is the subtitle. */
  title?: string;
  subtitle?: string;
  onPress?: () => void;
  /** Can be copied from the card. */
  bookingId?: string;
  /** Says that the booking id was copied. */
  snackbarMessage?: string;
  customStyle?: StyleProp<ViewStyle>;
  isQuorvantaPriority?: boolean;
}

/** One way to reach customer service. */
export function ContactUsCard({
  icon,
  title,
  subtitle,
  onPress,
  bookingId = '',
  snackbarMessage,
  customStyle,
  isQuorvantaPriority = false,
}: ContactUsCardProps) {
  const copyBookingId = () =>
    copyToClipboard(bookingId, () => {
      if (!snackbarMessage) return;
      ZNKSnackbarContainer.show({
        message: snackbarMessage,
        duration: 3000,
        position: 'top',
        variant: 'POSITIVE',
      });
    });

  return (
    <ZNKCardView elevation="raised" style={[styles.card, customStyle]}>
      <ZNKTouchableWrapper
        onPress={onPress}
        accessible={!isiOS()}
        // A browser lets no button hold another one.
        accessibilityRole={isiOS() || bookingId ? 'none' : 'button'}
      >
        <View style={styles.row}>
          {icon}
          <View style={styles.texts}>
            <View {...(isiOS() && { ...readAlone, accessibilityRole: 'button' })}>
              <ZNKText
                smartKey={title}
                variant="title-2"
                ink={isQuorvantaPriority ? 'primary-interactive' : undefined}
              />
              <ZNKText smartKey={subtitle} variant="ui-small" ink="secondary" />
            </View>
            {bookingId ? (
              <ZNKTouchableWrapper onPress={copyBookingId} accessibilityLabel={bookingId}>
                <View style={styles.copy}>
                  <ZNKText variant="title-2" ink="secondary">
                    {bookingId}
                  </ZNKText>
                  <CopyIcon accentColor={appResources.color.uiBluePrimary} />
                </View>
              </ZNKTouchableWrapper>
            ) : null}
          </View>
          <ChevronRightIcon accentColor={appResources.color.uiBluePrimary} />
        </View>
      </ZNKTouchableWrapper>
    </ZNKCardView>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: appResources.spacing.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: appResources.spacing.s,
    backgroundColor: appResources.color.uiLightStain,
  },
  texts: { width: '80%', paddingHorizontal: appResources.spacing.s },
  copy: { flexDirection: 'row', alignItems: 'center', gap: appResources.spacing.xs },
});
