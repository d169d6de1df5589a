import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { ExploreFeedListLoadingView } from './ExploreFeedListLoadingView';
import { PostsPicture } from './PostsPicture';

/** Fills a page of explore whose first answer is on its way. */
export const ExploreFeedLoadingView = () => (
  <View style={styles.page}>
    <PostsPicture />
    <View style={styles.texts}>
      <ExploreFeedListLoadingView />
    </View>
  </View>
);

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.uiDarkPrimary,
  },
  texts: { flexDirection: 'row', marginTop: spacing.xl },
});
