/*
 * Shows a refund as a row to press, with its description on one side and its status on the other.
 * The status comes as a key whose wording is fetched separately, so the row can be drawn before
 * that text is there. useRefundProgress supplies both the press and whether the refund still
 * counts as new.
 */
import { StyleSheet, View } from 'react-native';
import type { BookingRefundProgressResult } from '@/cx/contactUs/data/refundData';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { KZNewIndicator, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useContentResource } from '@/shared/content/useContentResource';
import { type RefundProgressOptions, useRefundProgress } from './useRefundProgress';

/**
 * The two picked fields are read by this view; the remaining props go on to useRefundProgress as
 * they are.
 */
interface RefundProgressProps
  extends RefundProgressOptions,
    Pick<BookingRefundProgressResult, 'refundProgressMarkerKey' | 'itineraryMarkerDescription'> {}

/** How far a booking's refund is; marked as new until the customer has opened it. */
export function RefundProgress({
  refundProgressMarkerKey,
  itineraryMarkerDescription,
  ...options
}: RefundProgressProps) {
  const { showMarker, handleClickRefundProgress } = useRefundProgress(options);
  // Without a marker key the list of keys is empty and the lookup further down ends in '', so the
  // status stays blank while the row can still be pressed.
  const { data: texts } = useContentResource({
    key: { ChangeMarker: refundProgressMarkerKey ? [refundProgressMarkerKey] : [] },
  });
  const { KZComponents } = useKZTheme();
  // The whole row takes the press, not just the chevron. The description is nested inside the
  // label's text so that both wrap as one paragraph, and its leading space keeps them apart.
  return (
    <ZNKTouchableWrapper onPress={handleClickRefundProgress} testID="frame-refund-progress">
      <View style={[styles.row, { backgroundColor: KZComponents.KZStyleSurfaceBgcolorInventory }]}>
        <KZText style={styles.detail} testID="label-refund-progress-detail">
          {getText('cx_contactus_refund')}
          <KZText
            variant="uiSmall"
            ink="KZStyleTextInkSecondary"
            testID="label-refund-progress-pax-detail"
          >
            {` ${itineraryMarkerDescription ?? ''}`}
          </KZText>
        </KZText>
        <View style={styles.status}>
          {showMarker && (
            <View style={styles.indicator} testID="frame-new-refund-progress-indicator">
              <KZNewIndicator color={KZComponents.KZStyleTextInkPrice} />
            </View>
          )}
          <KZText
            ink="KZStyleTextInkAction"
            style={styles.statusText}
            testID="label-refund-progress"
          >
            {texts?.ChangeMarker?.[refundProgressMarkerKey ?? ''] ?? ''}
          </KZText>
          <View>
            <ChevronRightIcon
              width={16}
              height={16}
              accentColor={KZComponents.KZStyleIconInkAction}
            />
          </View>
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZRadius, KZSize } = KZPrimitives;
/**
 * The indicator is positioned absolutely, so the status text doesn't move when it disappears after
 * a press. The detail's minimum of 30% and the status's maximum of 58% make 88%, which leaves a
 * part of the row for the gap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: KZSize.xl,
    padding: KZSize.md,
    borderRadius: KZRadius.md,
  },
  detail: { flexShrink: 1, minWidth: '30%' },
  // Keeps the place of a short status until it has come; a long one takes more lines, not the other text's room.
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minWidth: 80,
    maxWidth: '58%',
  },
  statusText: { flexShrink: 1 },
  // Its dot stands 16 before the text.
  indicator: { position: 'absolute', left: -28 },
});
