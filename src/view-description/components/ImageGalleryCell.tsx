import { Pressable, StyleSheet, View } from 'react-native';
import { R, ZNKText } from '@/kits/znk';
import Image from './Image';

interface ImageGalleryCellProps {
  imageUrl: string;
  alt?: string;
  /** Names the picture where it has no alternative text. */
  place: string;
  /** What the last cell says of further pictures. */
  overlay?: { text: string; isCount: boolean };
  onPress: () => void;
}

/** A picture of a gallery that can be pressed. */
export function ImageGalleryCell({
  imageUrl,
  alt,
  place,
  overlay,
  onPress,
}: ImageGalleryCellProps) {
  return (
    <View style={styles.fill}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Image key={imageUrl} imageUrl={imageUrl} alt={alt} styleSheet={styles.picture} />
        {overlay && (
          <View style={styles.overlay}>
            <ZNKText style={overlay.isCount ? styles.count : styles.invitation}>
              {overlay.text}
            </ZNKText>
          </View>
        )}
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[alt || place, overlay?.text].filter(Boolean).join(', ')}
        style={({ pressed }) => [styles.pressArea, pressed && styles.pressed]}
        onPress={onPress}
      />
    </View>
  );
}

const textColor = R.color.uiLightPrimary;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  invitation: { fontSize: 14, textAlign: 'center', color: textColor },
  count: { fontSize: 30, lineHeight: 36, color: textColor },
  pressArea: StyleSheet.absoluteFill,
  pressed: { backgroundColor: textColor, opacity: 0.3 },
});
