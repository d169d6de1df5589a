/*
 * Fits the shared `PhotoSlot` to a document photo: a small square thumbnail with its name next to
 * it. Reading and uploading are passed straight through; only the drawing and the button's style
 * are set here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PhotoSlot } from '@/insurance/add-ons/photos/PhotoSlot';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';

type IdPhotoUploadItemProps = Pick<ComponentProps<typeof PhotoSlot>, 'title' | 'photo' | 'upload'>;

/** One photo of a document, which is small beside its name. */
export function IdPhotoUploadItem({ title, ...slot }: IdPhotoUploadItemProps) {
  // Follows the window, so the thumbnail is resized when the device is turned.
  const { width } = useWindowDimensions();
  // A window 400 wide gives a square of 60. A photo without a name is labelled with `title`, and
  // one without a `uri` isn't drawn.
  const side = 0.15 * width;
  return (
    <PhotoSlot
      {...slot}
      title={title}
      galleryButtonStyle={galleryButton}
      drawPhoto={({ uri, name = title }) =>
        uri ? (
          <View style={styles.row}>
            <CdnImage
              source={{ uri }}
              resizeMode="cover"
              style={[styles.photo, { width: side, height: side }]}
            />
            <ZNKText variant="ui-small" numberOfLines={2} style={styles.name}>
              {name}
            </ZNKText>
          </View>
        ) : null
      }
    />
  );
}

/**
 * `textStyle` comes after the spread so that it wins over one in `buttonPrimary`. `as const` keeps
 * "center" from widening to a plain string.
 */
const galleryButton = {
  ...appResources.style.buttonPrimary,
  textStyle: { ...appResources.typography.title3, textAlign: 'center' },
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: appResources.spacing.s },
  photo: {
    borderRadius: appResources.border.radius.default,
    backgroundColor: appResources.color.uiLightNeutral,
  },
  name: { flex: 1 },
});
