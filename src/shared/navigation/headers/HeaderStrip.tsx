import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** Stays while another screen covers this one, when a browser measures nothing: the page would come back shifted. */
export function useHeaderHeight(): number {
  const height = useContext(HeaderHeightContext) ?? ZNKUtil.getAppBarHeight();
  const [latest, setLatest] = useState(height);
  if (height > 0 && height !== latest) setLatest(height);
  return height || latest;
}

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
