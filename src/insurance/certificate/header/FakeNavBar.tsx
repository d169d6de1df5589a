/*
 * Draws a bar of icons and title that can be captured as the top of a certificate picture. The
 * caller's `ref` ends on the outer View, which makes the bar a view that can be handed to the
 * screenshot. Its icons have no press handlers, and the title comes from the same component as in
 * the real header.
 */
import { memo, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { inert } from '@/kits/common/inert';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid } from '@/platform/operatingSystem';
import { InsuranceHeaderTitle } from './InsuranceHeaderTitle';

interface FakeNavBarProps {
  ref?: Ref<View>;
  title?: string;
  subtitle?: string;
}

/** A copy of the header, which lies behind it. Pictures of a certificate begin with it. */
export const FakeNavBar = memo(function FakeNavBar({ ref, title, subtitle }: FakeNavBarProps) {
  // The negative margin cancels the height, so in a column the bar takes no room. With a height of
  // 56 it begins 56 higher, and what follows stays where it was.
  const height = ZNKUtil.getNavBarHeight();
  const backSize = isAndroid() ? 20 : 24;
  return (
    // Android draws no layout by itself, and then there is nothing to take a picture of.
    <View
      ref={ref}
      collapsable={false}
      {...inert}
      style={[styles.bar, { height, marginTop: -height }]}
    >
      <View style={isAndroid() ? styles.backOnAndroid : styles.back}>
        <BackArrowIcon width={backSize} height={backSize} accentColor={color.uiLightPrimary} />
      </View>
      <View style={styles.title}>
        <InsuranceHeaderTitle title={title} subtitle={subtitle} />
      </View>
      <View style={styles.share}>
        <ShareIcon accentColor={color.uiLightPrimary} />
      </View>
    </View>
  );
});

/**
 * Has to stand above the styles, which read it at once; the component reads it only when it
 * renders.
 */
const { color, spacing } = appResources;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: color.brandKarvelBlue },
  back: { paddingLeft: spacing.m },
  backOnAndroid: { paddingLeft: 18 },
  title: { flex: 1, paddingHorizontal: spacing.m },
  share: { width: 48, alignItems: 'center' },
});
