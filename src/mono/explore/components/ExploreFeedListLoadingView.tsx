import { StyleSheet, View } from 'react-native';
import { ZNKLoadingIndicator, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** Says that the first posts are on their way, in the middle of whatever place it has. */
export const ExploreFeedListLoadingView = () => (
  <View style={styles.place}>
    <ZNKLoadingIndicator color={color.uiBluePrimary} />
    <ZNKText variant="title-2" smartKey="explore_feed_loading_title" style={styles.title} />
    <ZNKText variant="ui-small" smartKey="explore_feed_loading_subtitle" style={styles.line} />
    <ZNKText variant="ui-small" smartKey="explore_feed_loading_subtitle_2" style={styles.line} />
  </View>
);

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.m },
  title: {
    marginTop: spacing.xl,
    marginBottom: spacing.s,
    color: color.uiLightPrimary,
    textAlign: 'center',
  },
  line: { color: color.uiLightSecondary, textAlign: 'center' },
});
