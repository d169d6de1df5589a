import { StyleSheet, View } from 'react-native';
import type {
  BookingRefundableResult,
  BookingRefundProgressResult,
} from '@/cx/contactUs/data/refundData';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { NotRefundableIcon } from '@/kits/common/pictures/NotRefundableIcon';
import { RefundableIcon } from '@/kits/common/pictures/RefundableIcon';
import { KZText, useKZTheme } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { useContentResource } from '@/shared/content/useContentResource';

interface RefundabilityStatusProps {
  /** Whether it is still open if the booking is refundable. */
  isFetching: boolean;
  refundable: BookingRefundableResult | null;
  progress: BookingRefundProgressResult | null;
}

const ICON_SIZE = 16;

/** Of the place until the status is known, and at least of the status, so that both fit into the same line. */
const WIDTH = 120;

/** Says whether money can be had back for a booking, unless a refund under way says enough. */
export function RefundabilityStatus({
  isFetching,
  refundable,
  progress,
}: RefundabilityStatusProps) {
  const { KZComponents } = useKZTheme();
  const statusKey = refundable?.bookingRefundableStatusKey;
  const keys = [statusKey, progress?.refundProgressMarkerKey].flatMap((key) => key || []);
  const texts = useContentResource({ key: { ContactUsPage: keys }, enabled: keys.length > 0 });
  const isRefundable = refundable?.bookingRefundableStatus === 'REFUNDABLE';
  if (!isFetching && (!refundable || (!isRefundable && progress))) return null;
  if (isFetching || texts.isFetching) return <ShimmerBox width={WIDTH} height={ICON_SIZE} />;

  return (
    <View style={styles.row} testID="frame-refundability-status">
      {isRefundable ? (
        <View testID="icon-refundability-refundable-status">
          <RefundableIcon
            width={ICON_SIZE}
            height={ICON_SIZE}
            accentColor={KZComponents.KZStyleIconInkHighlightGreen}
          />
        </View>
      ) : (
        <View testID="icon-refundability-non-refundable-status">
          <NotRefundableIcon
            width={ICON_SIZE}
            height={ICON_SIZE}
            accentColor={KZComponents.KZStyleIconInkSecondary}
          />
        </View>
      )}
      <KZText style={styles.text} testID="label-refundability-status">
        {(statusKey && texts.data?.ContactUsPage?.[statusKey]) ?? ''}
      </KZText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    minWidth: WIDTH,
    gap: appResources.spacing.xxs,
  },
  text: { flexShrink: 1 },
});
