/*
 * Shows a booking's icon, id, title, times and extra products, followed by the state of its
 * purchase and refund. Parts without data are left out, and without a booking nothing is drawn.
 * The refund comes from two requests, one for whether it is possible and one for its progress; if
 * either fails, everything about the refund is hidden while the rest stays.
 */
import { StyleSheet, View } from 'react-native';
import { KZ_GRADIENT_GRAPE_EXPECTATIONS, TRANSACTION_STATUS } from '@/cx/shared/cxConstants';
import { sorvaneColors } from '@/cx/shared/sorvaneColors';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKImage } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { GradientText } from './GradientText';
import { RefundabilityStatus } from './RefundabilityStatus';
import { RefundProgress } from './RefundProgress';
import type { BookingCard } from './useCard';

/** What was booked with it. */
interface AdditionalProduct {
  /**
   * Adding an empty object type to string keeps "ADDON" among an editor's suggestions while other
   * strings are accepted too; a plain string would swallow the literal.
   */
  type?: 'ADDON' | (string & {});
  label?: string;
}

/** Names a booking, and tells how its purchase and its refund stand. */
export function BookingCardHeader({
  bookingData,
  cardWidth,
  bookingRefundableResult,
  bookingRefundProgressResult,
  errorBookingRefundableItemData,
  errorBookingRefundProgressData,
  fetchingBookingRefundableItemData,
  fetchingBookingProgressData,
  handleTrackRefundMarker,
}: BookingCard) {
  // The hook has to come before the early return, because React needs the same hooks in the same
  // order on every render, with or without a booking.
  const { KZComponents } = useKZTheme();
  if (!bookingData) return null;

  const { productIcon, bookingTitle, timeDetails, transactionStatusLabel } = bookingData;
  // Products without a label are dropped first, as they would leave empty lines. Of the rest,
  // add-ons get gradient text and others plain secondary text.
  const additionalProducts = (
    (bookingData.additionalProductInfo ?? []) as AdditionalProduct[]
  ).filter(({ label }) => label);
  // Affects only the colour of the status label; the words come from the booking itself.
  const isPurchased = bookingData.transactionStatus === TRANSACTION_STATUS.SUCCESS;
  // Means that nothing speaks against showing the refund, not that it has arrived: it is also true
  // during loading, when the shimmer takes the place of the progress. Without an itinerary id the
  // refund is left out altogether.
  const isRefundKnown =
    Boolean(bookingData.itineraryId) &&
    !errorBookingRefundableItemData &&
    !errorBookingRefundProgressData;

  // The progress waits for both requests, whereas the refundability status follows only its own.
  // The status can therefore be there while the shimmer is still shown below it.
  const isProgressLoading = fetchingBookingRefundableItemData || fetchingBookingProgressData;

  // The shimmer's width is the card's width less the header's padding on both sides: with a card
  // of 300 and a padding of 16, it is 268. Once loading has ended, a booking without refund
  // progress shows nothing in that place.
  return (
    <View
      testID="card-booking-header"
      style={[styles.header, { borderBottomColor: KZComponents.KZStyleLineBordercolorSubtle }]}
    >
      <View style={styles.row}>
        {productIcon ? <ZNKImage source={{ uri: productIcon }} style={styles.icon} /> : null}
        {bookingData.bookingId ? (
          <View style={styles.chip}>
            <KZText variant="uiSmallEm" style={styles.chipText}>
              {`${getText('cx_helpcenter_transaction_booking_id')}: ${bookingData.bookingId}`}
            </KZText>
          </View>
        ) : null}
      </View>
      {bookingTitle ? (
        <KZText variant="uiLarge" numberOfLines={2} testID="label-card-booking-title">
          {bookingTitle}
        </KZText>
      ) : null}
      {timeDetails ? (
        <KZText ink="KZStyleTextInkSecondary" testID="label-card-booking-time-detail">
          {timeDetails}
        </KZText>
      ) : null}
      {additionalProducts.map(({ type, label }, index) =>
        type === 'ADDON' ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: two travellers may have the same, and no line moves.
          <GradientText key={index} colors={KZ_GRADIENT_GRAPE_EXPECTATIONS} {...diagonal}>
            {label}
          </GradientText>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above.
          <KZText key={index} ink="KZStyleTextInkSecondary" testID="label-card-booking-time-detail">
            {label}
          </KZText>
        ),
      )}
      <View style={[styles.row, styles.status]}>
        {transactionStatusLabel ? (
          <KZText
            ink={isPurchased ? 'KZStyleTextInkHighlight' : 'KZStyleTextInkSecondary'}
            style={styles.statusText}
          >
            {transactionStatusLabel}
          </KZText>
        ) : null}
        {isRefundKnown && (
          <RefundabilityStatus
            isFetching={fetchingBookingRefundableItemData}
            refundable={bookingRefundableResult}
            progress={bookingRefundProgressResult}
          />
        )}
      </View>
      {isRefundKnown && isProgressLoading && (
        <View style={styles.progressPlace}>
          <ShimmerBox width={cardWidth - 2 * appResources.spacing.m} height={24} />
        </View>
      )}
      {isRefundKnown && !isProgressLoading && bookingRefundProgressResult && (
        <RefundProgress
          {...bookingRefundProgressResult}
          bookingId={bookingData.bookingId}
          productType={bookingData.productType}
          trackRefundMarker={handleTrackRefundMarker}
        />
      )}
    </View>
  );
}

/** From the upper left corner to the lower right one. */
const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

const { spacing } = appResources;
const { KZBorder, KZRadius } = KZPrimitives;
/**
 * The status row may wrap and its label may shrink, so a long label doesn't push the refund status
 * out of the card. In the place for the progress, 40 high, the shimmer of 24 is centred with 8
 * above and below, which keeps the card from jumping when the progress arrives.
 */
const styles = StyleSheet.create({
  header: {
    gap: spacing.xxs,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.s,
    borderBottomWidth: KZBorder.width.thin,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  status: { flexWrap: 'wrap' },
  statusText: { flexShrink: 1 },
  /** As tall as what tells of a refund under way. */
  progressPlace: { height: 40, justifyContent: 'center' },
  icon: { width: 16, height: 16 },
  chip: {
    paddingVertical: 2,
    paddingHorizontal: spacing.xs,
    borderRadius: KZRadius.rounded,
    backgroundColor: sorvaneColors.sorvaneSecondaryBlueColor,
  },
  chipText: { color: sorvaneColors.sorvaneDarkBlueColor },
});
