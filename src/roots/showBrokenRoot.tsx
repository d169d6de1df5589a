import { StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { LegacyHeaderBackButton } from '@/shared/navigation/headers/LegacyHeaderBackButton';
import { showBroken } from '@/shared/pageState/ErrorBoundary';

/** For a root that fails as a whole: no screen is left to bring the way back. */
export const showBrokenRoot = (retry: () => void) => (
  <View style={styles.root}>
    <View style={[styles.bar, { paddingTop: ZNKUtil.getStatusBarHeight() }]}>
      <LegacyHeaderBackButton onPress={() => nativeNavigation.finish()} />
    </View>
    {showBroken(retry)}
  </View>
);

const styles = StyleSheet.create({
  root: { flex: 1 },
  bar: { flexDirection: 'row', backgroundColor: appResources.color.brandKarvelBlue },
});
