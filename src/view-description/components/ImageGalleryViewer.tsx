import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ZNKModal } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import MeasuredImage from './MeasuredImage';

interface ImageGalleryViewerProps {
  imageUrls?: string[];
  /** The picture to begin with. Those before it follow the last one. */
  activeIndex: number;
  isVisible: boolean;
  onClose: () => void;
}

/** Shows pictures one at a time above the page. A press beside the picture closes it. */
export function ImageGalleryViewer({
  imageUrls = [],
  activeIndex,
  isVisible,
  onClose,
}: ImageGalleryViewerProps) {
  const { width } = useWindowDimensions();
  const places = imageUrls.map((_, index) => (activeIndex + index) % imageUrls.length);
  return (
    <ZNKModal
      isVisible={isVisible}
      style={styles.modal}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <ScrollView horizontal pagingEnabled maximumZoomScale={3}>
        {places.map((place) => (
          <View key={place} style={[styles.page, { width }]}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={getText('general_button_close')}
              style={StyleSheet.absoluteFill}
              onPress={onClose}
            />
            <MeasuredImage
              imageUrl={imageUrls[place]}
              alt={`${place + 1} / ${imageUrls.length}`}
              styleSheet={{ width }}
            />
          </View>
        ))}
      </ScrollView>
    </ZNKModal>
  );
}

const styles = StyleSheet.create({
  modal: { margin: 0 },
  page: { justifyContent: 'center' },
});
