import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { appResources } from '@/kits/znk/theme/appResources';

/** The height of the pictures of promotions, as a share of their width. */
export const PICTURE_RATIO = 0.518;

interface PromoHeaderPictureProps {
  /** How far above its place the picture begins: what lies under a header continues that header's picture. */
  shift?: number;
}

/** Tickets in a blue sky, behind all else. */
export function PromoHeaderPicture({ shift = 0 }: PromoHeaderPictureProps) {
  const { width } = useWindowDimensions();
  const height = width * PICTURE_RATIO;
  return (
    <View aria-hidden pointerEvents="none" style={[styles.place, { top: -shift, width, height }]}>
      <Svg width={width} height={height} viewBox="0 0 390 202" preserveAspectRatio="none">
        <Rect width={390} height={202} fill={appResources.color.brandKarvelBlue} />
        <Path d="M0 34C92 6 146 78 232 52s96-52 158-34v184H0z" fill="#FFFFFF" fillOpacity={0.07} />
        <Path
          d="M0 118c84-34 150 22 236-6s110-30 154-10v100H0z"
          fill="#FFFFFF"
          fillOpacity={0.08}
        />
        <Circle cx={352} cy={8} r={46} fill="#FFFFFF" fillOpacity={0.08} />
        <Circle cx={34} cy={62} r={22} fill="#FFFFFF" fillOpacity={0.06} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', left: 0 } });
