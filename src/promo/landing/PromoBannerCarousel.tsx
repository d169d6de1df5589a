import { StyleSheet, useWindowDimensions } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKCarousel } from '@/kits/znk';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import type { PromoBanner } from '@/promo/shared/usePromoHeaderInfo';
import { CdnImage } from '@/shared/images/CdnImage';

/** Banners that take turns. */
export function PromoBannerCarousel({ banners }: { banners: PromoBanner[] }) {
  const height = useWindowDimensions().width / 2;
  return (
    <ZNKCarousel
      data={banners}
      autoplay
      loop
      height={height}
      renderItem={({ imageUrl, deeplink }, place) => (
        <PressArea
          accessibilityRole="link"
          // What a banner says is in its picture.
          accessibilityLabel={`${place + 1} / ${banners.length}`}
          disabled={!deeplink}
          onPress={() => deepLinkOpener.openURL(deeplink)}
        >
          <CdnImage source={{ uri: imageUrl }} style={[styles.picture, { height }]} />
        </PressArea>
      )}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%' } });
