import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { PlaceAttributes } from '../exploreItems';
import { geoLandingPageEvents } from '../geoLandingPageTracking';
import { PlaceRow } from './PlaceRow';
import { placeIcons } from './placeIcons';
import { getProductLinks } from './placeLinks';
import { useTrackedLink } from './useTrackedLink';

const products = [
  { name: 'ticket', icon: 'ticket', label: 'explore_feed_geo_page_buy_ticket_label' },
  { name: 'room', icon: 'bed', label: 'explore_feed_geo_page_book_room_label' },
  { name: 'flight', icon: 'plane', label: 'explore_feed_geo_page_book_flight_label' },
] as const;

/** Lead from a landmark to what can be booked there. */
export function GeoProductButtons({ productData }: { productData: PlaceAttributes }) {
  const [links] = useState(() => getProductLinks(productData));
  const { width } = useWindowDimensions();
  const openProduct = useTrackedLink();
  return (
    <PlaceRow>
      {products.map(({ name, icon, label }) => (
        <PressArea
          key={name}
          accessibilityRole="link"
          pressedOpacity={0.5}
          onPress={() =>
            openProduct(
              links[name],
              geoLandingPageEvents.geoLPClickProductCTA({ attribute: { url: links[name] } }),
            )
          }
          style={[styles.button, { minWidth: width / 3 }]}
        >
          <LineIcon
            width={16}
            height={16}
            accentColor={color.uiLightPrimary}
            path={placeIcons[icon]}
          />
          <ZNKText
            variant="ui-small"
            ink="white"
            numberOfLines={2}
            smartKey={label}
            style={styles.label}
          />
        </PressArea>
      ))}
    </PlaceRow>
  );
}

const { border, color, spacing } = appResources;
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.s,
    borderRadius: border.radius.default,
    backgroundColor: color.uiDarkStain,
  },
  label: { flexShrink: 1, marginLeft: spacing.xs },
});
