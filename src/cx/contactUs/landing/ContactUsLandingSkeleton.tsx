import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookingCardListLoading } from '@/cx/contactUs/BookingCardListLoading';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { KZPrimitives } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { DrawnLater } from '@/platform/DrawnLater';

/** Stands in for the whole page while its first data loads, and is drawn once. */
export const ContactUsLandingSkeleton = memo(function ContactUsLandingSkeleton() {
  const screenWidth = ZNKUtil.getScreenWidth();
  const barWidth = screenWidth - appResources.spacing.xxl;
  const panelBarWidth = screenWidth - appResources.spacing.xxxl;
  return (
    <View style={styles.page}>
      <DrawnLater>
        <View style={styles.inset}>
          <ShimmerBox width={barWidth} height={BAR_HEIGHT} />
        </View>
        <View>
          <BookingCardListLoading />
        </View>
        <View style={styles.inset}>
          <ShimmerBox width={barWidth} height={BAR_HEIGHT} />
        </View>
        <View style={[styles.panel, { height: ZNKUtil.getScreenHeight() }]}>
          <ShimmerBox width={panelBarWidth} height={BAR_HEIGHT} />
          <ShimmerBox width={panelBarWidth} height={BAR_HEIGHT} />
        </View>
      </DrawnLater>
    </View>
  );
});

const BAR_HEIGHT = 40;

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: spacing.s,
    overflow: 'hidden',
    backgroundColor: KZPrimitives.KZBrand.primary,
  },
  inset: { marginHorizontal: spacing.m, marginBottom: spacing.s },
  panel: {
    padding: spacing.m,
    gap: spacing.s,
    borderTopLeftRadius: spacing.m,
    borderTopRightRadius: spacing.m,
    backgroundColor: color.lightPrimary,
  },
});
