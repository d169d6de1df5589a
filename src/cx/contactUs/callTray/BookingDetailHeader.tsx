import { StyleSheet, View } from 'react-native';
import type { ContactUsBookingData } from '@/cx/contactUs/data/contactUsData';
import { KZPrimitives, KZText } from '@/kits/kz';
import { ZNKImage } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isRecord } from '@/platform/isRecord';

/** Sums up the booking that a call will be about. */
export function BookingDetailHeader({ bookingData }: { bookingData: ContactUsBookingData }) {
  const { bookingId, productIcon = '', bookingTitle, timeDetails } = bookingData;
  const addOns = (bookingData.additionalProductInfo ?? []).filter(isRecord);
  return (
    <View style={styles.ground}>
      <View style={styles.frame} testID="frame-booking-detail">
        <View style={styles.header} testID="frame-booking-header">
          <ZNKImage source={{ uri: productIcon }} style={styles.icon} />
          {bookingId ? (
            <View style={styles.badge}>
              <KZText variant="uiSmall" ink="KZStyleTextInkPrimaryInvert">
                {`${getText('cx_helpcenter_transaction_booking_id')} ${bookingId}`}
              </KZText>
            </View>
          ) : null}
        </View>
        <KZText variant="uiLarge" ink="KZStyleTextInkPrimaryInvert" testID="label-booking-title">
          {bookingTitle}
        </KZText>
        <Detail text={timeDetails} />
        {addOns.map(({ label }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never move.
          <Detail key={index} text={label} />
        ))}
        <Detail text={bookingData.transactionStatusLabel} />
      </View>
    </View>
  );
}

const Detail = ({ text }: { text: unknown }) =>
  text ? <KZText ink="KZStyleTextInkSecondaryOncolorbgInvert">{text as string}</KZText> : null;

const { KZBrand, KZRadius, KZSize, KZStroke } = KZPrimitives;
const styles = StyleSheet.create({
  ground: {
    paddingHorizontal: KZSize.lg,
    paddingBottom: KZSize.lg,
    backgroundColor: KZBrand.primary,
  },
  frame: {
    gap: KZSize.xs,
    padding: KZSize.md,
    borderRadius: KZRadius.md,
    backgroundColor: '#ffffff25',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: KZSize.sm },
  icon: { width: 16, height: 16, tintColor: appResources.color.uiLightPrimary },
  badge: {
    paddingHorizontal: KZSize.xs,
    paddingVertical: 2,
    borderWidth: KZStroke.sm,
    borderColor: appResources.color.uiLightPrimary,
    borderRadius: KZRadius.sm,
  },
});
