import { useState } from 'react';
import {
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import icImgPlaceholderBrokenFill from '@/shared/res/images/icImgPlaceholderBrokenFill.png';
import { CdnImage, type CdnImageProps } from './CdnImage';

interface ImageWithFallbackProps extends Omit<CdnImageProps, 'source' | 'style' | 'onError'> {
  source?: { uri?: string | null } | null;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A picture in a light box, which shows a broken picture where the real one has no address or fails. */
export function ImageWithFallback(props: ImageWithFallbackProps) {
  // A picture at another address starts afresh: the failure of the one before it tells nothing about it.
  return <BoxedImage key={props.source?.uri} {...props} />;
}

function BoxedImage({
  source,
  style,
  containerStyle,
  resizeMode,
  ...imageProps
}: ImageWithFallbackProps) {
  const uri = source?.uri;
  const [isError, setIsError] = useState(false);
  const { resizeMode: styledMode, ...imageStyle } = StyleSheet.flatten(style) ?? {};
  const { borderRadius = 0, height, width } = imageStyle;

  return (
    <View
      style={[
        styles.box,
        { borderRadius, height, width } as ViewStyle,
        isError && styles.centred,
        containerStyle,
      ]}
    >
      <CdnImage
        {...imageProps}
        source={uri && !isError ? { ...source, uri } : icImgPlaceholderBrokenFill}
        style={isError ? styles.broken : imageStyle}
        resizeMode={isError ? 'contain' : ((styledMode as ImageResizeMode) ?? resizeMode)}
        onError={() => setIsError(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: appResources.color.uiLightStain },
  centred: { alignItems: 'center', justifyContent: 'center' },
  broken: { width: 24, height: 24 },
});

export default ImageWithFallback;
