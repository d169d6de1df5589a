/*
 * Draws the gallery viewer on the host's own photos, opened at index 2, with a deeplink for its
 * call to action and callbacks that do nothing.
 */
import { photos } from '@host/backend/vacation/photos';
import { StyleSheet, View } from 'react-native';
import { ImageGalleryViewer } from '@/vacation/gallery/ImageGalleryViewer';
import { Sample } from '../Sample';

const doNothing = () => {};

export default function ImageGalleryViewerSamples() {
  return (
    <Sample label="with a way to the hotels of the place">
      <View style={styles.page}>
        <ImageGalleryViewer
          images={photos}
          initialIndex={2}
          geoName="Bali"
          ctaDeeplink="quorvanta://hotel/search?geoId=100"
          onViewImage={doNothing}
          onImageListClicked={doNothing}
          onCtaPressed={doNothing}
        />
      </View>
    </Sample>
  );
}

/**
 * The negative margin carries the page 16 past its parent on both sides.
 */
const styles = StyleSheet.create({
  page: { height: 560, marginHorizontal: -16, backgroundColor: '#03121A' },
});
