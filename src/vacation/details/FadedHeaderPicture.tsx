import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GradientFill } from '@/kits/common/GradientFill';
import { appResources } from '@/kits/znk/theme/appResources';
import { ZNKImage } from '@/platform/ZNKImage';

const BLUR = 2;
/** A browser blurs the edges of a picture too, so they lie outside. */
const EDGE = 3 * BLUR;

const page = appResources.color.uiLightPrimary;
const fade = [
  { at: 0, color: page, opacity: 0 },
  { at: 1, color: page },
];

/** A soft picture behind the beginning of a page, into which it fades. */
export function FadedHeaderPicture({ url }: { url: string }) {
  const { width } = useWindowDimensions();
  const height = Math.round(0.65 * width);
  return (
    <View pointerEvents="none" style={[styles.place, { width, height }]}>
      <ZNKImage
        source={{ uri: url }}
        blurRadius={BLUR}
        resizeMode="cover"
        style={[styles.picture, { width: width + 2 * EDGE, height: height + 2 * EDGE }]}
      />
      <GradientFill towards="bottom" stops={fade} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  picture: { margin: -EDGE },
});
