import { StyleSheet, View } from 'react-native';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { KZPrimitives } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

const rows = ['1', '2', '3', '4', '5', '6'];

/** Stands in for the products while they load. */
export function ProductListSkeleton() {
  const nameWidth = ZNKUtil.getScreenWidth() - 4 * appResources.spacing.m;
  return (
    <View testID="frame-skeleton-loading" style={styles.list}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          <ShimmerBox width={24} height={24} borderRadius={rounded} />
          <ShimmerBox width={nameWidth} height={24} borderRadius={rounded} />
        </View>
      ))}
    </View>
  );
}

const { rounded } = KZPrimitives.KZBorder.radius;
const styles = StyleSheet.create({
  list: { overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    paddingVertical: appResources.spacing.s,
    paddingHorizontal: appResources.spacing.m,
  },
});
