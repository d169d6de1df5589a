import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PhotoSlot } from '@/insurance/add-ons/photos/PhotoSlot';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';
import { CameraIcon } from './CameraIcon';
import type { PhotoRow } from './photoGroups';

interface PhotoUploadItemProps
  extends Pick<ComponentProps<typeof PhotoSlot>, 'photo' | 'upload' | 'allowPickFromGallery'> {
  row: PhotoRow;
}

/** One photo of a vehicle or of its documents, with a picture of what it should look like. */
export function PhotoUploadItem({ row, ...slot }: PhotoUploadItemProps) {
  const { title, placeholderImageUrl } = row;
  const { width } = useWindowDimensions();
  const iconSize = (50 * width) / 320;
  return (
    <View style={styles.item}>
      <ZNKText variant="title-3">{title}</ZNKText>
      <PhotoSlot
        {...slot}
        title={title}
        drawPhoto={({ uri }) => (
          <View style={[styles.frame, { height: (width * 160) / 288 }]}>
            {uri || placeholderImageUrl ? (
              <CdnImage
                source={{ uri: uri || placeholderImageUrl }}
                resizeMode={uri ? 'cover' : 'contain'}
                style={styles.picture}
              />
            ) : (
              <CameraIcon width={iconSize} height={iconSize} accentColor={color.uiLightSecondary} />
            )}
          </View>
        )}
      />
    </View>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  item: { gap: spacing.xs },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightNeutral,
  },
  picture: { width: '100%', height: '100%' },
});
