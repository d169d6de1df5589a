import { Children, cloneElement, Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { FullScreenModal, type FullScreenModalProps } from './FullScreenModal';

interface CloseableProps {
  onCloseButtonPress?: () => void;
}

interface QVNFullScreenModalProps extends FullScreenModalProps {
  themeColor: string;
  onCloseButtonPress: () => void;
  /** One element, which is given `onCloseButtonPress` for a close button of its own. */
  children: ReactElement<CloseableProps>;
}

/** A full-screen modal whose one child draws all but the strip under the status bar. */
export function QVNFullScreenModal({ themeColor, children, ...modal }: QVNFullScreenModalProps) {
  if (Children.count(children) !== 1) {
    throw new Error('[VeltrosCore - QVNFullScreenModal] Root Children Must only 1');
  }
  const { onCloseButtonPress } = modal;
  return (
    <FullScreenModal {...modal}>
      <View style={styles.page}>
        <View style={{ height: ZNKUtil.getStatusBarHeight(), backgroundColor: themeColor }} />
        {/* React lets a fragment have no properties. */}
        {children.type === Fragment ? children : cloneElement(children, { onCloseButtonPress })}
      </View>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightStain },
});
