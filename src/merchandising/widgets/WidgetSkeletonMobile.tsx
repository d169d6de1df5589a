import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { znkTokens } from '@/kits/znk/theme/znkTokens';
import { SkeletonBox } from './SkeletonBox';

interface WidgetSkeletonProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands for a section whose content is still loading: a heading and the beginning of a carousel. */
export function WidgetSkeletonMobile({ style, testID }: WidgetSkeletonProps) {
  const width = 0.75 * useWindowDimensions().width - (spacing.s + spacing.m) / 2;
  return (
    <View testID={testID} style={[styles.container, style]}>
      <SkeletonBox width="100%" height={24} />
      <View style={styles.subtitle}>
        <SkeletonBox width="45%" height={16} />
      </View>
      <View style={styles.cards}>
        <View style={{ width }}>
          <SkeletonBox width="100%" height={120} />
        </View>
        <View style={{ width }}>
          <SkeletonBox width="100%" height={120} />
        </View>
      </View>
    </View>
  );
}

const { spacing } = znkTokens;

const styles = StyleSheet.create({
  container: {
    width: '100%',
    paddingTop: spacing.s,
    paddingBottom: spacing.xl,
    paddingHorizontal: spacing.m,
  },
  subtitle: { marginTop: spacing.xs },
  /** Runs off the right edge of the screen, as a carousel does. */
  cards: {
    flexDirection: 'row',
    gap: spacing.s,
    marginTop: spacing.s,
    marginRight: -spacing.m,
    overflow: 'hidden',
  },
});
