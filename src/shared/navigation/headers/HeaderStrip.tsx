import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** Stays while another screen covers this one, when a browser measures nothing: the page would come back shifted. */
export function useHeaderHeight(): number {
  const height = useContext(HeaderHeightContext) ?? ZNKUtil.getAppBarHeight();
  const [latest, setLatest] = useState(height);
  if (height > 0 && height !== latest) setLatest(height);
  return height || latest;
}

interface HeaderStripProps {
  /** For a strip that comes once the picture under the header is scrolled away. */
  opacity?: Animated.AnimatedInterpolation<number>;
}

/** Lies under a header that is see-through, where no picture does: its white signs need a ground. */
export const HeaderStrip = ({ opacity }: HeaderStripProps) => (
  <Animated.View
    pointerEvents="none"
    style={[styles.strip, { height: useHeaderHeight(), opacity }]}
  />
);

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: appResources.color.brandKarvelBlue,
  },
});
