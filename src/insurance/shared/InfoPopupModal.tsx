import { StyleSheet } from 'react-native';
import { ZNKModal, ZNKPopup, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface InfoPopupModalProps {
  isVisible: boolean;
  /** Called by the close button, the phone's back button and a press beside the popup. */
  onClose: () => void;
  title: string;
  description: string;
}

/** Explains something in a few words. It is as large as they are. */
export const InfoPopupModal = ({ isVisible, onClose, title, description }: InfoPopupModalProps) => (
  <ZNKModal isVisible={isVisible} onBackButtonPress={onClose} onBackdropPress={onClose}>
    <ZNKPopup
      width={null}
      minHeight={null}
      title={title}
      showCloseButton
      onCloseButtonPress={onClose}
    >
      <ZNKText variant="ui-small" ink="secondary" style={styles.description}>
        {description}
      </ZNKText>
    </ZNKPopup>
  </ZNKModal>
);

const styles = StyleSheet.create({ description: { marginBottom: appResources.spacing.xs } });
