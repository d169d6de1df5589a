import { StyleSheet, useWindowDimensions } from 'react-native';
import { ZNKModal, ZNKPopup } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';

interface PhotoPreviewProps {
  isVisible: boolean;
  title?: string;
  uri: string;
  onClose: () => void;
}

/** Shows a photo as large as the screen allows. */
export function PhotoPreview({ isVisible, title, uri, onClose }: PhotoPreviewProps) {
  const { width, height } = useWindowDimensions();
  return (
    <ZNKModal isVisible={isVisible} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <ZNKPopup width={null} title={title} showCloseButton onCloseButtonPress={onClose}>
        <CdnImage
          source={{ uri }}
          resizeMode="contain"
          style={[styles.photo, { width: width - 68, height: (3 / 5) * height }]}
        />
      </ZNKPopup>
    </ZNKModal>
  );
}

const styles = StyleSheet.create({
  photo: {
    alignSelf: 'center',
    maxWidth: '100%',
    borderRadius: appResources.border.radius.default,
  },
});
