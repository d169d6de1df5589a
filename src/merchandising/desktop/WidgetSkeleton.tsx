import { StyleSheet, View, type ViewStyle } from 'react-native';
import { znkTokens } from '@/kits/znk/theme/znkTokens';
import type { HorizontalAlignment } from '../MerchandisingSection';
import { getBlockAlignment } from '../widgets/DescriptionObject';
import { SkeletonBox } from '../widgets/SkeletonBox';

interface WidgetSkeletonProps {
  style?: ViewStyle & { horizontalAlignment?: HorizontalAlignment };
  testID?: string;
}

const opposite = { LEFT: 'RIGHT', CENTER: 'CENTER', RIGHT: 'LEFT' } as const;

/** Stands for a section of a web page whose content is still loading. */
export function WidgetSkeleton({
  style: { horizontalAlignment = 'CENTER', ...style } = {},
  testID,
}: WidgetSkeletonProps) {
  const { place } = getBlockAlignment(horizontalAlignment);
  const tailPlace = getBlockAlignment(opposite[horizontalAlignment]).place;
  return (
    <View testID={testID} style={[styles.container, { alignItems: place }, style]}>
      <SkeletonBox width="20%" height={24} />
      <View style={[styles.subtitle, { alignItems: place }]}>
        <SkeletonBox width="25%" height={24} />
      </View>
      <View style={styles.content}>
        <SkeletonBox width="100%" height="100%" />
      </View>
      <View style={[styles.row, { alignItems: tailPlace }]}>
        <SkeletonBox width="15%" height={24} />
      </View>
    </View>
  );
}

const { spacing } = znkTokens;

const styles = StyleSheet.create({
  container: { paddingVertical: spacing.l },
  row: { width: '100%' },
  subtitle: { width: '100%', marginTop: spacing.s },
  content: { width: '100%', height: '25%', marginVertical: spacing.s + spacing.m },
});
