import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

export const useHeaderHeight = () => useContext(HeaderHeightContext) ?? ZNKUtil.getAppBarHeight();

/** Lies under a header that is see-through, where no picture does: its white signs need a ground. */
export function HeaderStrip() {
  return <View style={[styles.strip, { height: useHeaderHeight() }]} />;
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
