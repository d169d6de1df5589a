import { StyleSheet, View } from 'react-native';
import type { ContactUsBookingData } from '@/cx/contactUs/data/contactUsData';
import { TRANSACTION_STATUS } from '@/cx/shared/cxConstants';
import { KZBadgeTag, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import type { CompatNavigation } from '@/shared/navigation/types';
import { ChatCardEnd } from './ChatCardEnd';
import { useStartChat } from './useStartChat';

interface BookingCardOptions {
  navigation: CompatNavigation;
  bookingData: ContactUsBookingData;
}

function useBookingCard({ navigation, bookingData }: BookingCardOptions) {
  const { bookingId, bookingTitle, productLabel, productType, transactionStatus } = bookingData;
  const { isLoading, startChat } = useStartChat({
    navigation,
    about: { bookingId, productType, transactionStatus },
  });
  return {
    isLoading,
    handlePressCard: () => startChat({ bookingId, bookingTitle, productLabel }),
  };
}

interface ChatBookingCardProps extends BookingCardOptions {
  index: number;
  disabled?: boolean;
}

/** A booking that a chat can be about; a press begins the chat. */
export function ChatBookingCard({
  navigation,
  bookingData,
  index,
  disabled = false,
}: ChatBookingCardProps) {
  const { KZComponents } = useKZTheme();
  const { isLoading, handlePressCard } = useBookingCard({ navigation, bookingData });
  const { bookingId, bookingTitle, productIcon, timeDetails, transactionStatusLabel } = bookingData;
  const isSuccessful = bookingData.transactionStatus === TRANSACTION_STATUS.SUCCESS;

  return (
    <ZNKTouchableWrapper
      disabled={disabled}
      accessibilityState={{ busy: isLoading }}
      onPress={handlePressCard}
    >
      <View testID={`frame-booking-card-${index}`} style={styles.card}>
        <View style={styles.row}>
          {productIcon ? (
            <ZNKImage
              source={{ uri: productIcon }}
              resizeMode="cover"
              style={styles.icon}
              testID={`icon-booking-card-${index}`}
            />
          ) : null}
          <View style={styles.texts}>
            <KZText
              variant="uiLarge"
              numberOfLines={2}
              testID={`label-booking-card-title-${index}`}
            >
              {bookingTitle ?? ''}
            </KZText>
            {timeDetails ? (
              <KZText variant="uiNormal" testID={`label-booking-card-time-${index}`}>
                {timeDetails}
              </KZText>
            ) : null}
            {bookingId ? (
              <KZText
                variant="uiNormal"
                ink="KZStyleTextInkSecondary"
                testID={`label-booking-card-id-${index}`}
              >
                {`${getText('cx_helpcenter_transaction_booking_id')} ${bookingId}`}
              </KZText>
            ) : null}
          </View>
          <ChatCardEnd
            index={index}
            isLoading={isLoading}
            iconColor={
              disabled ? KZComponents.KZStyleTextInkMuted : KZComponents.KZStyleIconInkAction
            }
          />
        </View>
        {transactionStatusLabel ? (
          <View style={styles.badge}>
            <KZBadgeTag
              type={isSuccessful ? 'GREEN' : 'GREY'}
              label={transactionStatusLabel}
              testID={`badge-booking-card-status-${index}`}
            />
          </View>
        ) : null}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  card: { gap: KZSize.sm, paddingVertical: KZSize.md, paddingHorizontal: KZSize.lg },
  row: { flexDirection: 'row', gap: KZSize.md },
  icon: { width: 16, height: 16, marginTop: 2 },
  texts: { flex: 1, maxWidth: '75%', gap: KZSize.xs },
  badge: { flexDirection: 'row' },
});
