import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSwipedPage } from '@/kits/common/scroll/useSwipedPage';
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
  return (
    <ZNKModal
      isVisible={isVisible}
      style={styles.modal}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <Pictures imageUrls={imageUrls} activeIndex={activeIndex} onClose={onClose} />
    </ZNKModal>
  );
}

/** Begins anew at each opening, and keeps the picture in view when the phone is folded. */
function Pictures({
  imageUrls,
  activeIndex,
  onClose,
}: Required<Omit<ImageGalleryViewerProps, 'isVisible'>>) {
  const { width } = useWindowDimensions();
  const total = imageUrls.length;
  const { scroller, follow } = useSwipedPage({ index: 0, total, width, isLoop: false });
  const places = imageUrls.map((_, index) => (activeIndex + index) % total);
  return (
    <ScrollView
      // Pictures keep the size that they got first. So at another width they begin anew, and none is magnified any more.
      key={width}
      ref={scroller}
      horizontal
      pagingEnabled
      maximumZoomScale={3}
      scrollEventThrottle={16}
      onScroll={follow}
    >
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
            alt={`${place + 1} / ${total}`}
            styleSheet={{ width }}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  modal: { margin: 0 },
  page: { justifyContent: 'center' },
});
