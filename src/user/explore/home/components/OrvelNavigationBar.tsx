import { StyleSheet, View } from 'react-native';
import { QuorvantaLogo } from '@/kits/common/pictures/QuorvantaLogo';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { ContextualMenuButton } from '@/shared/contextualMenu/ContextualMenuButton';
import { LegacyHeaderBackButton } from '@/shared/navigation/headers/LegacyHeaderBackButton';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';

/** The blue bar at the top of the pages on which articles are found. */
export function OrvelNavigationBar() {
  const navigation = useNavigationCompat();
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        <LegacyHeaderBackButton onPress={() => navigation.goBack()} />
      </View>
      <QuorvantaLogo accentColor={brandKarvelBlue} fillColor={uiLightPrimary} />
      <View style={[styles.side, styles.right]}>
        <ContextualMenuButton navigation={navigation} />
      </View>
    </View>
  );
}

const { brandKarvelBlue, uiLightPrimary } = appResources.color;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ZNKUtil.getAppBarHeight(),
    paddingTop: ZNKUtil.getStatusBarHeight(),
    backgroundColor: brandKarvelBlue,
  },
  /** As wide as the other one, so that the emblem stands in the middle. */
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
