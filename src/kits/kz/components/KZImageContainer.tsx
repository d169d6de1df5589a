import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { BrokenPictureIcon } from '@/kits/common/pictures/BrokenPictureIcon';
import { useKZTheme } from '../theme/useKZTheme';
import { KZDotLoader } from './KZDotLoader';

const AVATAR_SIZE = 64;

const ratios = { AVATAR: 1, '16:9': 16 / 9, '3:2': 3 / 2 };

export interface KZImageContainerProps {
  src: string;
  /** What a screen reader says of the picture. */
  alt?: string;
  aspectRatio: keyof typeof ratios;
  /** An avatar has a size of its own. */
  width?: number;
  /** Darkens the picture. */
  useOverlay?: boolean;
  testID?: string;
}

/** Shows a picture from an address, and what has become of it until it is there. */
export function KZImageContainer({
  src,
  alt,
  aspectRatio: shape,
  width: givenWidth,
  useOverlay = false,
  testID,
}: KZImageContainerProps) {
  const { KZComponents, KZPrimitives } = useKZTheme();
  const [outcome, setOutcome] = useState<{ src: string; hasFailed: boolean }>();
  const hasFailed = !src || (outcome?.src === src && outcome.hasFailed);
  const isLoading = !hasFailed && outcome?.src !== src;

  const aspectRatio = ratios[shape];
  const width = shape === 'AVATAR' ? AVATAR_SIZE : givenWidth;
  const height = width && width / aspectRatio;
  const errorSize = shape === 'AVATAR' ? 24 : ((width ?? 0) * 24) / 200;
  const borderRadius = KZPrimitives.KZRadius.sm;
  const face = [
    styles.cover,
    { borderRadius, backgroundColor: KZComponents.KZStyleSurfaceBgcolorDisabled },
  ];
  const idOf = (part: string) => testID && `${testID}-${part}`;

  return (
    <View testID={testID} style={[styles.container, { width, borderRadius }]}>
      <Image
        key={src}
        source={{ uri: src }}
        alt={alt}
        // What a browser takes it from.
        accessibilityLabel={alt}
        resizeMode="cover"
        onLoad={() => setOutcome({ src, hasFailed: false })}
        onError={() => setOutcome({ src, hasFailed: true })}
        style={{ width, height, aspectRatio, borderRadius }}
      />
      {hasFailed && (
        <View testID={idOf('error')} style={face}>
          <BrokenPictureIcon
            width={errorSize}
            height={errorSize}
            accentColor={KZComponents.KZStyleTextInkMuted}
          />
        </View>
      )}
      {isLoading && (
        <View testID={idOf('loading')} style={face}>
          <KZDotLoader />
        </View>
      )}
      {useOverlay && (
        <View
          testID={idOf('overlay')}
          style={[
            styles.cover,
            styles.scrim,
            { borderRadius, backgroundColor: KZComponents.KZStyleOverlaysScrim },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'relative' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  scrim: { zIndex: 2 },
});
