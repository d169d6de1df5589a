import { StyleSheet, View } from 'react-native';
import { KZDotLoader } from '@/kits/kz';
import { ZNKImage } from '@/kits/znk';
import type { ImageResources } from '@/shared/content/useImageResource';

interface SurveyIllustrationProps {
  imageData?: ImageResources | null;
  isFetchingImage: boolean;
  width: number;
  height: number;
  testID: string;
}

/** Keeps its room while the picture is on its way, and where there is none. */
export function SurveyIllustration({
  imageData,
  isFetchingImage,
  width,
  height,
  testID,
}: SurveyIllustrationProps) {
  const uri = imageData?.CC_Survey_Email?.['Survey-Illustration']?.link;
  return (
    <View style={[styles.slot, { width, height }]}>
      {isFetchingImage && <KZDotLoader />}
      {!isFetchingImage && uri ? (
        <ZNKImage source={{ uri }} resizeMode="contain" style={{ width, height }} testID={testID} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
