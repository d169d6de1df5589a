/*
 * Puts flights and hashtags under the shared header card, as its children, so they vanish with the
 * card when the header data is empty.
 */
import { GeoFlightRecommendations } from './GeoFlightRecommendations';
import { GeoHashtagChips } from './GeoHashtagChips';
import { GeoHeaderCard } from './GeoHeaderCard';
import type { PlaceHeaderProps } from './GeoLandingPage';

/** What the page of a country or a region begins with. */
export function GeoAreaHeaderSection(props: PlaceHeaderProps) {
  // Header data may lack `attributes`; the empty object then leaves all three values undefined,
  // and no flight row is drawn.
  const { flightRecommendation, productBannerImageUrl, productBannerDeeplink } =
    props.headerData.attributes ?? {};
  return (
    <GeoHeaderCard {...props}>
      <GeoFlightRecommendations
        productList={flightRecommendation}
        promoBanner={productBannerImageUrl}
        promoBannerDeeplink={productBannerDeeplink}
      />
      <GeoHashtagChips allQueryParams={props.allQueryParams} />
    </GeoHeaderCard>
  );
}
