import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** Lies under a header that is see-through, where no picture does: its white signs need a ground. */
export function HeaderStrip() {
  const height = useContext(HeaderHeightContext) ?? ZNKUtil.getAppBarHeight();
  return <View style={[styles.strip, { height }]} />;
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: appResources.color.brandKarvelBlue,
  },
});
