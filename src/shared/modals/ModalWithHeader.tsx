import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { FullScreenModal, type FullScreenModalProps } from './FullScreenModal';
import { ModalHeader } from './ModalHeader';

interface ModalWithHeaderProps extends FullScreenModalProps {
  title?: string;
  themeColor: string;
}

/** A full-screen page with a coloured header and a close button. */
export function ModalWithHeader({ title, themeColor, children, ...modal }: ModalWithHeaderProps) {
  return (
    <FullScreenModal {...modal}>
      <View style={styles.page}>
        <ModalHeader
          title={title}
          themeColor={themeColor}
          onCloseButtonPress={modal.onCloseButtonPress}
        />
        <View style={styles.body}>{children}</View>
      </View>
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  body: { flex: 1 },
});
